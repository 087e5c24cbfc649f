/** What a viewer does to a partner game's video. */
export enum VideoEvent {
  PLAY = 'PLAY',
  PAUSE = 'PAUSE',
  STOP = 'STOP',
}

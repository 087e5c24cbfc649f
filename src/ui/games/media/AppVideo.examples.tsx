/*
 * Shows the video area for a game that brings no video, and the play button by itself.
 */
import { findPartnerGame } from '@/testing/partnerGames'
import { PlayButton } from '../details/PlayButton'
import { AppVideo } from './AppVideo'

export const examples = {
  'Without a video': () => <AppVideo app={findPartnerGame('Dragon & Dough')} />,
  'Play button': () => <PlayButton type="image" />,
}

import { makePartnerApp } from '@/testing/records'
import { PlayButton } from '../details/PlayButton'
import { AppVideo } from './AppVideo'

export const examples = {
  'Without a video (press it)': () => <AppVideo app={makePartnerApp({ videoUrl: 'null' })} />,
  'Play button': () => <PlayButton type="image" />,
}

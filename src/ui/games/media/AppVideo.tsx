/*
 * Puts a game's video on its page and owns the sound setting, which the video view only displays
 * and asks to change.
 */
import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { PlayButton } from '../details/PlayButton'
import { PartnerAppFeatureImage } from './PartnerAppFeatureImage'
import { PartnerAppVideoView } from './PartnerAppVideoView'

/** A game's video on the page of the game. Playtime games are silent until the user wants to hear them. */
export function AppVideo({ app }: { app: PartnerApp }) {
  const isPlaytime = app.campaignType === CAMPAIGN_TYPE_PLAYTIME
  const [isMuted, setIsMuted] = useState(isPlaytime)
  // Leaves spacing4 free on both sides, and follows the window when it turns or is resized.
  const width = useWindowDimensions().width - 2 * appTheme.sizes.spacing4

  // Pressing a playtime video to pause or resume it also mutes it again, while other games keep
  // their sound.
  return (
    <PartnerAppVideoView
      partnerApp={app}
      contentWidth={width}
      autoPlayEnabled
      playButtonView={<PlayButton type="image" />}
      partnerAppFeatureImage={
        <PartnerAppFeatureImage
          partnerApp={app}
          width={width}
          resizeType="cover"
          borderRadius={appTheme.sizes.radius2}
        />
      }
      muted={isMuted}
      onPressVideo={() => isPlaytime && setIsMuted(true)}
      onClickUnMute={() => setIsMuted(!isMuted)}
    />
  )
}

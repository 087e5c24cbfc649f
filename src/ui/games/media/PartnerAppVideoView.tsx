/*
 * Shows a game's video with its picture, play button, download progress and sound switch laid over
 * it as the state demands. The state comes from usePartnerAppVideo, and presses and player events
 * go back to it. During a download the picture carries a tile that cancels it. A paused player
 * stays mounted beneath the picture and the play button, and after a failure only the picture is
 * left. Whether the sound is off is up to the caller.
 */
import speakerSlash from '@iconify-icons/ph/speaker-slash-fill'
import x from '@iconify-icons/ph/x-bold'
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { VideoPlayer } from '@/platform/components/VideoPlayer'
import { Icon, Spinner, TextVariants } from '@/ui/kit'
import { withOpacity } from '@/util/colors'
import { usePartnerAppVideo } from './usePartnerAppVideo'

const { colors, sizes } = appTheme

interface Props {
  partnerApp: PartnerApp
  /** Twice the height. */
  contentWidth: number
  /**
   * Lets the hook fetch the video on mount, without waiting for a press.
   */
  autoPlayEnabled: boolean
  /** Before a press plays or pauses. */
  onPressVideo?: () => void
  playButtonView: ReactNode
  /** Shows until the video does, and while it is paused. */
  partnerAppFeatureImage: ReactNode
  /**
   * Replaces the default overlay style as a whole, so it has to bring its own absolute position,
   * or the picture lands below the player instead of over it.
   */
  featureImageContainerStyle?: StyleProp<ViewStyle>
  /**
   * Only the caller changes this: the switch calls onClickUnMute and waits for the new value.
   */
  muted?: boolean
  onClickUnMute?: () => void
}

/** The video of a game, over and over, until a press pauses it. */
export const PartnerAppVideoView = (props: Props) => (
  <Video key={`${props.partnerApp.packageName} ${props.partnerApp.videoUrl}`} {...props} />
)

/**
 * The hook's effect does not watch the game or its address, so the key above mounts a new Video
 * when either changes. Without it the old video and its state would stay.
 */
function Video({
  partnerApp,
  contentWidth,
  autoPlayEnabled,
  onPressVideo,
  playButtonView,
  partnerAppFeatureImage,
  featureImageContainerStyle = styles.overlay,
  muted = false,
  onClickUnMute,
}: Props) {
  const video = usePartnerAppVideo(partnerApp, autoPlayEnabled)
  const { hasFailed, isLoading, isPlaying, address } = video
  // The address is empty until the file is there, and stays so for a game without a video. The
  // picture then takes the player's place.
  const isPlayerShown = !hasFailed && address !== ''

  const press = () => {
    // Keeps presses from doing anything during a download or after a failure, and spares the
    // caller's callback too.
    if (!video.canBePressed) return
    onPressVideo?.()
    video.toggle()
  }

  // The cancel tile and the sound switch lie beside the large pressable and not in it, so that
  // using them does not count as a press on the video. The switch exists only while the sound is
  // off, hence its fixed unchecked state.
  return (
    <View style={styles.view}>
      <Pressable role="button" aria-label={partnerApp.name} onPress={press}>
        {isPlayerShown ? (
          <VideoPlayer
            address={address}
            isPlaying={isPlaying}
            isMuted={muted}
            onEnd={video.end}
            onError={video.fail}
            style={[styles.player, { width: contentWidth, height: Math.max(contentWidth / 2, 0) }]}
          />
        ) : (
          partnerAppFeatureImage
        )}
        {!hasFailed && (isLoading || !isPlaying) && (
          <View style={featureImageContainerStyle}>
            {partnerAppFeatureImage}
            {!isLoading && <View style={[StyleSheet.absoluteFill, styles.centred]}>{playButtonView}</View>}
          </View>
        )}
      </Pressable>
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, styles.centred]}>
          <Download percent={video.percent} onCancel={video.cancelDownload} />
        </View>
      )}
      {muted && isPlayerShown && isPlaying && (
        <Pressable
          role="switch"
          aria-checked={false}
          aria-label={partnerApp.name}
          hitSlop={12}
          onPress={onClickUnMute}
          style={styles.muted}
        >
          <Icon image={speakerSlash} />
        </Pressable>
      )}
    </View>
  )
}

/**
 * The whole tile cancels, not just the small cross. Its rows are 16 and 64 high, 80 of the 96, so
 * padding of more than 8 a side would make them overflow.
 */
function Download({ percent, onCancel }: { percent: number; onCancel: () => void }) {
  return (
    <Pressable role="button" aria-label={i18n.t('GENERAL_DIALOG_CANCEL')} onPress={onCancel} style={styles.download}>
      <View style={styles.cancel}>
        <Icon image={x} size={16} />
      </View>
      <View style={styles.progress}>
        <Spinner size={64} color={colors.primary} />
        <View style={[StyleSheet.absoluteFill, styles.centred]}>
          <TextVariants.TitleSmall text={`${percent}%`} />
        </View>
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  view: { alignSelf: 'center' },
  player: { borderRadius: sizes.radius2, overflow: 'hidden' },
  overlay: { position: 'absolute', alignSelf: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  download: {
    width: 96,
    height: 96,
    padding: sizes.spacing1,
    borderRadius: sizes.radius4,
    backgroundColor: withOpacity(colors.primarySurface, 0.7),
  },
  cancel: { height: 16, alignItems: 'flex-end' },
  progress: { width: 64, height: 64, alignSelf: 'center' },
  muted: {
    position: 'absolute',
    right: sizes.spacing2,
    bottom: sizes.spacing2,
    padding: sizes.spacing1,
    borderRadius: sizes.radiusCircle,
    backgroundColor: withOpacity(colors.primarySurface, 0.7),
  },
})

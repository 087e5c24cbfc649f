import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, ShimmerView, TextVariants } from '@/ui/kit'
import type { Picture } from '@/ui/kit/Icon'

interface Props {
  title: string
  /** Peeks over the upper edge of the card. */
  picture: Picture
  /** A sign for what keeps the user from earning here; it takes the place of the picture. */
  obstacle?: Picture
  isLoading?: boolean
  /** Each is a block of its own while the card loads. */
  children: ReactNode
}

const { colors, sizes } = appTheme

/** One of the ways to earn coins: what has come together, and the way to claim it. */
export function EarnCard({ title, picture, obstacle, isLoading = false, children }: Props) {
  return (
    <View style={[styles.card, isLoading && styles.loading]}>
      {!obstacle && (
        <View aria-hidden style={styles.picture}>
          <Icon image={picture} size={68} />
        </View>
      )}
      <ShimmerView isLoading={isLoading} style={styles.content} shimmerStyle={styles.block}>
        <View style={styles.title}>
          {obstacle && <Icon image={obstacle} size={20} />}
          <TextVariants.TitleMedium
            role="heading"
            text={title}
            style={{ textAlign: 'left', color: 'on-secondary-surface', opacity: obstacle ? 0.5 : 1 }}
          />
        </View>
        {children}
      </ShimmerView>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: sizes.radius4, backgroundColor: colors.secondarySurface },
  // The blocks are as light as the card itself.
  loading: { backgroundColor: colors.tertiarySurface },
  picture: { position: 'absolute', top: -16, right: 12 },
  content: { padding: sizes.spacing4, gap: sizes.spacing3 },
  block: { borderRadius: sizes.radius2 },
  title: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: sizes.spacing2 },
})

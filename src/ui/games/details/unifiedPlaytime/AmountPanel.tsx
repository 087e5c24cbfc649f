/*
 * Lays out a card with an optional icon, a title that takes up the free width and so pushes the
 * amount to the end of the row, and any children below.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, TextVariants } from '@/ui/kit'
import type { Picture } from '@/ui/kit/Icon'
import { RewardFeatureBaseCard } from '../RewardFeatureBaseCard'

interface Props {
  icon?: Picture
  title: string
  /**
   * A node and not a number, so the caller decides how it looks: TotalReward passes two amounts
   * here, the plain and the raised one.
   */
  amount: ReactNode
  children?: ReactNode
}

/** One amount that a game pays. */
export const AmountPanel = ({ icon, title, amount, children }: Props) => (
  <RewardFeatureBaseCard>
    <View style={styles.content}>
      <View style={styles.row}>
        {icon && <Icon image={icon} color={colors.promo5} />}
        <View style={styles.words}>
          <TextVariants.TitleMedium text={title} style={{ color: 'on-secondary-surface', textAlign: 'left' }} />
        </View>
        {amount}
      </View>
      {children}
    </View>
  </RewardFeatureBaseCard>
)

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  content: { gap: sizes.spacing2, padding: sizes.spacing4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  words: { flex: 1 },
})

/*
 * Puts a title, marked as a heading for screen readers, above any children inside the shared base
 * card.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import { RewardFeatureBaseCard } from './RewardFeatureBaseCard'

/** A card that tells something about a game. */
export const DetailsSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <RewardFeatureBaseCard>
    <View style={styles.content}>
      <TextVariants.TitleMedium
        role="heading"
        text={title}
        style={{ color: 'on-secondary-surface', textAlign: 'left' }}
      />
      {children}
    </View>
  </RewardFeatureBaseCard>
)

/**
 * May stand below the component, which reads the styles only when it renders, after the whole
 * module has been loaded.
 */
const { sizes } = appTheme

const styles = StyleSheet.create({
  content: { gap: sizes.spacing4, padding: sizes.spacing4 },
})

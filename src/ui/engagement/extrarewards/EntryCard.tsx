import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { AppIcons, ButtonVariants, Icon, TextVariants } from '@/ui/kit'
import { TextBase } from '@/ui/kit/texts/TextBase'
import { ExtraRewardCard, type ExtraRewardCardProps } from './ExtraRewardCard'

const { sizes } = appTheme

interface Props extends ExtraRewardCardProps {
  title: string
  description: string
  /** Sets a coin behind the description. */
  isAboutCoins?: boolean
  /** In the colour of the card unless it has its own. */
  button: ComponentProps<typeof ButtonVariants.FilledButton>
}

/** One further way to earn, and the button that leads there. */
export const EntryCard = ({ title, description, isAboutCoins, button, ...frame }: Props) => (
  <ExtraRewardCard {...frame}>
    <View style={styles.wide}>
      <TextVariants.TitleSmall text={title} numberOfLines={2} style={{ textAlign: 'center' }} />
      <TextBase
        variant="bodyExtraSmall"
        numberOfLines={2}
        style={[styles.description, isAboutCoins && styles.beforeCoin]}
      >
        {description}
        {isAboutCoins && (
          <View style={styles.end}>
            <View style={styles.coin}>
              <Icon image={AppIcons.coinIconSvg} size={12} />
            </View>
          </View>
        )}
      </TextBase>
    </View>
    <View style={styles.wide}>
      <ButtonVariants.FilledButton
        color={frame.decorationColor}
        textVariant="labelMedium"
        isImageLeft={false}
        style={styles.button}
        {...button}
      />
    </View>
  </ExtraRewardCard>
)

const styles = StyleSheet.create({
  wide: { width: '100%' },
  // Two lines, also where one is enough: the cards of a row stay level.
  description: { height: 24, textAlign: 'center' },
  beforeCoin: { paddingEnd: 15 },
  // Without a width, so that the coin never goes to a line of its own, and too low to make its line higher.
  end: { width: 0, height: 9 },
  coin: { position: 'absolute', start: 3 },
  button: { height: 36, paddingHorizontal: sizes.spacing2 },
})

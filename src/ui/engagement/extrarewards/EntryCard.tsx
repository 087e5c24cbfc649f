import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { AppIcons, ButtonVariants, Icon, Spacer, TextVariants } from '@/ui/kit'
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
    <View style={styles.texts}>
      <TextVariants.TitleSmall text={title} numberOfLines={1} />
      <View style={styles.description}>
        <View style={styles.words}>
          <TextVariants.BodyExtraSmall text={description} numberOfLines={1} />
        </View>
        {isAboutCoins && <Icon image={AppIcons.coinIconSvg} size={12} />}
      </View>
      <Spacer size={sizes.spacing3} />
      <ButtonVariants.FilledButton
        color={frame.decorationColor}
        isImageLeft={false}
        style={styles.button}
        {...button}
      />
    </View>
  </ExtraRewardCard>
)

const styles = StyleSheet.create({
  texts: { width: '100%' },
  description: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
  words: { flexShrink: 1 },
  button: { height: 36, paddingHorizontal: sizes.spacing2 },
})

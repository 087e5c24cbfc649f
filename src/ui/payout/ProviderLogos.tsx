/*
 * Draws two payout providers as vector marks, and as logos that set a mark beside the provider's
 * name. The marks take their size and colour from the caller; the logos fix both and share one row
 * layout.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Circle, Path, Svg } from 'react-native-svg'
import { appTheme } from '@/core/theme/appTheme'
import type { DrawingProps } from '@/ui/kit/AppIcons'
import { TextBase } from '@/ui/kit/texts/TextBase'

const { sizes } = appTheme
const COINBASE_BLUE = '#0052FF'

/**
 * The shapes are laid out in a box of 24 units and scale with width and height. `color` fills only
 * the disc; the arc on it stays white.
 */
export const CoinbaseMark = ({ width, height, color = COINBASE_BLUE }: DrawingProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24">
    <Circle cx={12} cy={12} r={12} fill={color} />
    <Path d="M16 8.6A5.2 5.2 0 1 0 16 15.4" fill="none" stroke="#fff" strokeWidth={3.4} />
  </Svg>
)

/**
 * Here `color` is the stroke itself and nothing is drawn behind it, so the white logo needs a dark
 * ground.
 */
export const RevolutMark = ({ width, height, color = '#191C1F' }: DrawingProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24">
    <Path d="M7 21V4.5h6.2a4.4 4.4 0 0 1 0 8.8H9.5M12.6 13.3 17.6 21" fill="none" stroke={color} strokeWidth={3.4} />
  </Svg>
)

export const CoinbaseLogo = () => (
  <Logo mark={<CoinbaseMark width={28} height={28} />} name="Coinbase" color={COINBASE_BLUE} />
)

export const RevolutLogo = () => (
  <Logo mark={<RevolutMark width={32} height={32} color="#fff" />} name="Revolut" color="#fff" />
)

const Logo = ({ mark, name, color }: { mark: ReactNode; name: string; color: string }) => (
  <View style={styles.logo}>
    {mark}
    <TextBase variant="headlineSmall" style={{ color }}>
      {name}
    </TextBase>
  </View>
)

const styles = StyleSheet.create({
  logo: {
    minWidth: 160,
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing1,
  },
})

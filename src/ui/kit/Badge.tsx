import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Path, Rect, Svg } from 'react-native-svg'
import { appTheme } from '@/core/theme/appTheme'
import { cubicBezier, MovingView, useReducedMotion } from '@/platform/components/MovingView'
import { AppIcons } from './AppIcons'
import { Icon, type Picture } from './Icon'

const { colors } = appTheme

interface Props {
  /** What it is about; the coin, unless given. */
  image?: Picture
  /** Something went wrong: a red badge, and nothing to celebrate. */
  isFailure?: boolean
}

/** The picture of a sheet that tells what came of something. It pops up once the sheet has slid in. */
export function Badge({ image = AppIcons.coinIconLargeSvg, isFailure = false }: Props) {
  const isStill = useReducedMotion()
  // Coins around it need some of its room.
  const size = isFailure ? 118 : 108
  const scale = useWindowDimensions().height < LOW_WINDOW ? 0.7 : 1
  return (
    <View aria-hidden style={[styles.room, { width: WIDTH * scale, height: HEIGHT * scale }]}>
      <View style={{ transform: [{ scale }] }}>
        <MovingView style={[styles.badge, POPPING, isStill ? FADE : POP]}>
          <Svg width={WIDTH} height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} style={StyleSheet.absoluteFill}>
            <Path d={SEAL} fill={isFailure ? colors.error : colors.primary} />
            {!isFailure &&
              CONFETTI.map(([x, y, angle, color]) => (
                <Rect
                  key={color + x}
                  x={x}
                  y={y}
                  width={11}
                  height={6}
                  rx={2}
                  fill={color}
                  transform={`rotate(${angle} ${x} ${y})`}
                />
              ))}
          </Svg>
          <Placed x={(WIDTH - size) / 2} y={isFailure ? 17 : 18} angle={-8}>
            <Icon image={image} size={size} />
          </Placed>
          {!isFailure && (
            <>
              <Placed x={26} y={102} angle={-16}>
                <Icon image={AppIcons.coinIconSvg} size={48} />
              </Placed>
              <Placed x={149} y={103} angle={14}>
                <Icon image={AppIcons.coinIconSvg} size={42} />
              </Placed>
            </>
          )}
        </MovingView>
      </View>
    </View>
  )
}

function Placed({ x, y, angle, children }: { x: number; y: number; angle: number; children: ReactNode }) {
  return <View style={[styles.placed, { left: x, top: y, transform: [{ rotate: `${angle}deg` }] }]}>{children}</View>
}

const WIDTH = 220
const HEIGHT = 156
/** Where a sheet has room for a picture of this size or for its words. */
const LOW_WINDOW = 700

const CONFETTI = [
  [6, 52, 20, colors.secondary],
  [10, 104, -30, colors.customYellow],
  [200, 30, -24, colors.promo1],
  [204, 96, 34, colors.promo3],
  [44, 10, -12, colors.primary],
  [154, 2, 26, colors.customYellow],
] as const

/** A disc whose edge goes in and out 15 times. */
const SEAL = `M${Array.from({ length: 120 }, (_, step) => {
  const angle = (step / 120) * 2 * Math.PI
  const radius = 72 + 4 * Math.cos(15 * angle)
  return [WIDTH / 2 + radius * Math.cos(angle), 76 + radius * Math.sin(angle)].map(point => point.toFixed(1)).join(' ')
}).join('L')}Z`

const POPPING = { animationDuration: 300, animationDelay: 240, animationFillMode: 'backwards' } as const
const FADE = { animationName: { from: { opacity: 0 } } }
const POP = {
  animationName: { from: { opacity: 0, transform: [{ scale: 0.6 }] } },
  animationTimingFunction: cubicBezier(0.34, 1.56, 0.64, 1),
}

const styles = StyleSheet.create({
  room: { alignItems: 'center', justifyContent: 'center' },
  badge: { width: WIDTH, height: HEIGHT },
  placed: { position: 'absolute' },
})

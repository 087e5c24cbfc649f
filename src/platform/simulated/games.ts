import bubbles from '@iconify-icons/fluent-emoji-flat/bubbles.js'
import castle from '@iconify-icons/fluent-emoji-flat/castle.js'
import chessPawn from '@iconify-icons/fluent-emoji-flat/chess-pawn.js'
import crown from '@iconify-icons/fluent-emoji-flat/crown.js'
import crystalBall from '@iconify-icons/fluent-emoji-flat/crystal-ball.js'
import cupcake from '@iconify-icons/fluent-emoji-flat/cupcake.js'
import dragon from '@iconify-icons/fluent-emoji-flat/dragon.js'
import envelope from '@iconify-icons/fluent-emoji-flat/envelope.js'
import greenApple from '@iconify-icons/fluent-emoji-flat/green-apple.js'
import inputNumbers from '@iconify-icons/fluent-emoji-flat/input-numbers.js'
import joker from '@iconify-icons/fluent-emoji-flat/joker.js'
import mahjongRedDragon from '@iconify-icons/fluent-emoji-flat/mahjong-red-dragon.js'
import pirateFlag from '@iconify-icons/fluent-emoji-flat/pirate-flag.js'
import racingCar from '@iconify-icons/fluent-emoji-flat/racing-car.js'
import rocket from '@iconify-icons/fluent-emoji-flat/rocket.js'
import sheafOfRice from '@iconify-icons/fluent-emoji-flat/sheaf-of-rice.js'

export interface SimulatedApp {
  packageName: string
  name: string
  /** With the colour behind it, the picture that a real app would bring. */
  icon: { body: string }
  color: string
  isGame: boolean
  category: string
  campaign?: {
    type: 'offerwall' | 'advance' | 'advance_plus'
    coins: number
    isPromoted?: boolean
    hasCashback?: boolean
    hasMultiplier?: boolean
  }
}

const game = (
  name: string,
  icon: SimulatedApp['icon'],
  color: string,
  category: string,
  campaign?: SimulatedApp['campaign'],
): SimulatedApp => ({
  packageName: `games.${name.toLowerCase().replace(/[^a-z]/g, '')}`,
  name,
  icon,
  color,
  isGame: true,
  category,
  campaign,
})

export const SIMULATED_APPS: SimulatedApp[] = [
  game('Merge Manor', castle, '#7a4ab8', 'Puzzle', { type: 'offerwall', coins: 4200, hasMultiplier: true }),
  game('Bubble Bay', bubbles, '#1f8ac0', 'Casual', { type: 'offerwall', coins: 2600 }),
  game('Tile Temple', mahjongRedDragon, '#2f8f5b', 'Puzzle', { type: 'offerwall', coins: 3100, isPromoted: true }),
  game('Word Orchard', greenApple, '#5b9e1f', 'Word', { type: 'offerwall', coins: 1900 }),
  game('Harvest Hollow', sheafOfRice, '#c0871f', 'Simulation', { type: 'advance', coins: 5400 }),
  game('Neon Drift', racingCar, '#c01f5b', 'Racing', { type: 'advance', coins: 3800 }),
  game('Card Cavern', joker, '#4a4a8f', 'Card', { type: 'advance', coins: 4100, isPromoted: true }),
  game('Dragon Ledger', dragon, '#a0321f', 'Role playing', { type: 'advance_plus', coins: 12500, hasCashback: true }),
  game('Star Freight', rocket, '#28324a', 'Strategy', { type: 'advance_plus', coins: 9800, hasCashback: true }),
  game('Pirate Parcels', pirateFlag, '#1f6a6a', 'Adventure', { type: 'advance_plus', coins: 7600 }),
  game('Bakery Blitz', cupcake, '#d0709a', 'Time management', { type: 'advance_plus', coins: 6900, isPromoted: true }),
  game('Kingdom of Crumbs', crown, '#8f6a1f', 'Strategy', { type: 'advance_plus', coins: 15200, hasCashback: true }),
  game('Sudoku Corner', inputNumbers, '#3a6ea5', 'Puzzle'),
  game('Chess Club', chessPawn, '#444444', 'Board'),
  game('Marble Run', crystalBall, '#6a3ab0', 'Arcade'),
  { packageName: 'tools.postbox', name: 'Postbox', icon: envelope, color: '#c04a1f', isGame: false, category: 'Tools' },
]

export function picture({ icon, color }: SimulatedApp, width = 96, height = 96): string {
  const size = Math.min(width, height) * 0.64
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <radialGradient id="light" cy="0.35"><stop stop-color="#fff" stop-opacity="0.45"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    <rect width="100%" height="100%" fill="${color}"/><rect width="100%" height="100%" fill="url(#light)"/>
    <svg x="${(width - size) / 2}" y="${(height - size) / 2}" width="${size}" height="${size}" viewBox="0 0 32 32">${icon.body}</svg>
  </svg>`
  return `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`
}

/** For drawings that are components. */
export interface DrawingProps {
  width: number
  height: number
  /** For drawings of one colour. */
  color?: string
}

const LEAF =
  'M4.2 5.2C4.2 3 6.4 1.7 8.4 2.7 12.9 5 17 7.6 20.5 10.4 21.6 11.3 21.6 12.7 20.5 13.6 17 16.4 12.9 19 8.4 21.3 6.4 22.3 4.2 21 4.2 18.8 3.6 14.3 3.6 9.7 4.2 5.2Z'

const coin = {
  width: 24,
  height: 24,
  body: `
    <circle cx="12" cy="12" r="12" fill="#9A5200"/>
    <circle cx="12" cy="11.2" r="11.2" fill="#FFB400"/>
    <circle cx="12" cy="11.2" r="8.8" fill="#FFDC66"/>
    <g transform="translate(5.9 4.7) scale(.54)">
      <path d="${LEAF}" fill="#9A5200"/>
      <path d="M4 12h10" stroke="#FFDC66" stroke-width="2.4" stroke-linecap="round"/>
    </g>`,
}

/** The app's own sign: a play button that is a fern leaf. Its veins are cut out. */
export const Mark = {
  width: 24,
  height: 24,
  body: `
    <mask id="veins">
      <path d="M0 0h24v24H0z" fill="#fff"/>
      <path d="M2 12h14.6" stroke="#000" stroke-width="1.7" stroke-linecap="round"/>
      <path d="M5.4 12 8 6.6M5.4 12 8 17.4M9.8 12l2.3-3.9M9.8 12l2.3 3.9" fill="none" stroke="#000" stroke-width="1.4"
        stroke-linecap="round"/>
    </mask>
    <path d="${LEAF}" fill="currentColor" mask="url(#veins)"/>`,
}

/** The coin in all its roles; a brand could draw each differently. */
export const AppIcons = {
  coinIconSvg: coin,
  coinIconSvgDisabled: coin,
  coinIconLargeSvg: coin,
  /** Wallet rows without a picture of their own stay empty there. */
  defaultWalletEntryIconSvg: undefined,
}

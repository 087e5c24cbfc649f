/** What coins can be turned into. 1000 coins are one dollar. */
export interface Merchant {
  id: number
  name: string
  /** A payout method, for example "paypal". */
  type: string
  category: 'cash' | 'gift-cards' | 'best-offers'
  amounts: number[]
}

export const COINS_PER_DOLLAR = 1000

export const MERCHANTS: Merchant[] = [
  { id: 1, name: 'PayPal', type: 'paypal', category: 'cash', amounts: [1, 5, 10] },
  { id: 2, name: 'PayPal by Hyperwallet', type: 'hyperwalletPaypal', category: 'cash', amounts: [5, 20] },
  { id: 3, name: 'Coinbase', type: 'coinbase', category: 'cash', amounts: [2, 10] },
  { id: 4, name: 'Revolut', type: 'revolut', category: 'cash', amounts: [5, 10] },
  { id: 5, name: 'ZBD', type: 'zbd', category: 'cash', amounts: [1, 3] },
  { id: 6, name: 'Amazon', type: 'tango', category: 'gift-cards', amounts: [5, 25] },
  { id: 7, name: 'Google Play', type: 'tango', category: 'gift-cards', amounts: [5, 15] },
  { id: 8, name: 'Shoe Barn', type: 'voucherSponsored', category: 'best-offers', amounts: [10] },
]

const optionId = (merchant: Merchant, index: number) => merchant.id * 10 + index + 2
const image = (name: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="160" height="90"><rect width="160" height="90" rx="12" fill="#2b413a"/><text x="80" y="52" font-size="18" fill="#fff" text-anchor="middle">${name}</text></svg>`)}`

export function priceOf(id: number, type: string): number | undefined {
  const merchant = MERCHANTS.find(
    known => known.type === type && known.amounts.some((_, index) => optionId(known, index) === id),
  )
  return merchant && merchant.amounts[id - optionId(merchant, 0)] * COINS_PER_DOLLAR
}

/** The REST catalogue. */
export const payoutTypes = () =>
  MERCHANTS.map(merchant => ({
    id: merchant.id,
    name: merchant.name,
    imagePath: image(merchant.name),
    description: `Cash out with ${merchant.name}`,
    provider: merchant.name,
    place: merchant.id,
    merchantTypes:
      merchant.type === 'voucherSponsored'
        ? [{ merchantTypeId: 1, merchantName: 'Shoes', categoryPlace: 1, merchantTypePlace: 1 }]
        : [],
    promotionImagePath: '',
    options: merchant.amounts.map((amount, index) => ({
      id: { id: optionId(merchant, index), type: merchant.type },
      type: merchant.type,
      name: `${merchant.name} ${amount} USD`,
      imagePath: image(merchant.name),
      payout: { amount, currency: 'USD' },
      units: amount * COINS_PER_DOLLAR,
      highlighted: index === 0,
      conditions: '',
      conditionsLink: '',
      voucherType: merchant.type === 'voucherSponsored' ? 'codeOnly' : undefined,
    })),
  }))

const CATEGORIES = [
  { id: 1, slug: 'cash', name: 'Cash' },
  { id: 2, slug: 'gift-cards', name: 'Gift cards' },
  { id: 3, slug: 'best-offers', name: 'Best offers' },
]

const levels = (units: number) =>
  [
    ['bronze', 0],
    ['silver', 10],
    ['gold', 20],
  ].map(([name, percent]) => ({
    available: name === 'bronze',
    discount: `${percent}%`,
    name,
    units: units * (1 - Number(percent) / 100),
  }))

export const CATALOGUE_SCHEMA = `
  type Query { payoutOptions(payoutTypeId: Int): PayoutOptions }
  type PayoutOptions { payoutTypes: [PayoutType!]! }
  type PayoutType { id: Int! image: String name: String place: Int slug: String withHeader: Boolean merchants: [Merchant!]! }
  type Merchant { description: String id: Int! image: String name: String place: Int promotionImage: String provider: String
    providerId: Int providerName: String type: String options: [Option!]! }
  type Option { affiliateLink: String amount: Float conditionLink: String conditions: String ctaOne: String currency: String id: Int!
    image: String name: String place: Int type: String units: Float voucherTos: String loyaltyLevels: [LoyaltyLevel!]! }
  type LoyaltyLevel { available: Boolean discount: String name: String units: Float }
`

/** The GraphQL catalogue: the same merchants by category, with their prices at each account level. */
export const catalogue = {
  payoutOptions: ({ payoutTypeId }: { payoutTypeId?: number }) => ({
    payoutTypes: CATEGORIES.filter(({ id }) => payoutTypeId === undefined || id === payoutTypeId).map(category => ({
      ...category,
      image: image(category.name),
      place: category.id,
      withHeader: true,
      merchants: MERCHANTS.filter(merchant => merchant.category === category.slug).map(merchant => ({
        id: merchant.id,
        name: merchant.name,
        type: merchant.type,
        description: `Cash out with ${merchant.name}`,
        image: image(merchant.name),
        place: merchant.id,
        promotionImage: '',
        provider: merchant.type,
        providerId: merchant.id,
        providerName: merchant.name,
        options: merchant.amounts.map((amount, index) => ({
          id: optionId(merchant, index),
          name: `${merchant.name} ${amount} USD`,
          type: merchant.type,
          amount,
          currency: 'USD',
          units: amount * COINS_PER_DOLLAR,
          place: index,
          image: image(merchant.name),
          affiliateLink: '',
          conditionLink: '',
          conditions: '',
          ctaOne: '',
          voucherTos: '',
          loyaltyLevels: levels(amount * COINS_PER_DOLLAR),
        })),
      })),
    })),
  }),
}

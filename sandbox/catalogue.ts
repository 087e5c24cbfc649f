/** What coins can be turned into. */
interface Merchant {
  /**
   * Option ids are derived from it, so changing it changes them too.
   */
  id: number
  name: string
  /** A payout method, for example "paypal". */
  type: string
  provider: string
  /**
   * Has to equal the slug of an entry in GROUPS, or the GraphQL catalogue leaves the merchant out.
   */
  group: 'cash' | 'gift-cards' | 'best-offers'
  /**
   * In dollars. The order matters: option ids follow from the position, and the first amount is
   * the highlighted one. A new amount belongs at the end, or the ids after it shift.
   */
  amounts: number[]
  /** Its picture's file name. */
  logo?: string
  /**
   * Without a description or conditions the merchant gets the texts for gift cards, so other kinds
   * of payout may need their own.
   */
  description?: string
  conditions?: string
  /** The screens of this brand can't pay it out. */
  isForOtherBrands?: boolean
}

/**
 * Turns an amount into the price in coins: 5 dollars cost 5000 units.
 */
const COINS_PER_DOLLAR = 1000

/**
 * The order here decides each merchant's `place`. In the mapped part at the end the defaults come
 * before `...merchant`, so a merchant's own value wins: Shoe Barn keeps `best-offers`, while the
 * others there become `cash`.
 */
const MERCHANTS: Merchant[] = [
  {
    id: 1,
    name: 'PayPal',
    type: 'paypal',
    provider: 'PayPal',
    group: 'cash',
    amounts: [5, 10, 25],
    logo: 'paypal',
    description:
      'Cash out your coins straight to your PayPal account. All you need is the e-mail address you use with PayPal. The money is yours to spend, send or save.',
    conditions:
      'The name on your PayPal account must match yours. PayPal may charge a fee for receiving money or for changing currencies.',
  },
  {
    id: 6,
    name: 'Amazon',
    type: 'tango',
    provider: 'Gift cards',
    group: 'gift-cards',
    amounts: [10, 50],
    logo: 'amazon',
  },
  {
    id: 7,
    name: 'Google Play',
    type: 'tango',
    provider: 'Gift cards',
    group: 'gift-cards',
    amounts: [15],
    logo: 'googleplay',
  },
  {
    id: 5,
    name: 'ZBD',
    type: 'zbd',
    provider: 'ZBD',
    group: 'cash',
    amounts: [3],
    logo: 'zbd',
    description: 'Get your reward in Bitcoin, sent to your ZBD account within seconds.',
  },
  ...[
    { id: 2, name: 'PayPal by Hyperwallet', type: 'hyperwalletPaypal', amounts: [5, 20], logo: 'paypal' },
    { id: 3, name: 'Coinbase', type: 'coinbase', amounts: [2, 10] },
    { id: 4, name: 'Revolut', type: 'revolut', amounts: [5, 10] },
    { id: 8, name: 'Shoe Barn', type: 'voucherSponsored', group: 'best-offers' as const, amounts: [10] },
  ].map(merchant => ({ group: 'cash' as const, provider: merchant.name, isForOtherBrands: true, ...merchant })),
]

/**
 * The id serves both as the `payoutTypeId` that a query asks for and as the group's place.
 */
const GROUPS = [
  { id: 1, slug: 'cash', name: 'Cash' },
  { id: 2, slug: 'gift-cards', name: 'Gift cards' },
  { id: 3, slug: 'best-offers', name: 'Best offers' },
]

const describe = ({ name, description }: Merchant) =>
  description ?? `A gift card from ${name}. Its code reaches you by e-mail, ready to be used.`
const termsOf = ({ conditions }: Merchant) =>
  conditions ?? 'Gift cards can’t be returned or exchanged for money. Rewards are sent to your verified e-mail address.'

/** Pictures need the address of the backend that serves them. */
const picture = (origin: string, logo?: string) => (logo ? `${origin}/pictures/${logo}.webp` : '')

/**
 * Ids start at ten times the merchant's id plus 2: PayPal's three amounts get 12, 13 and 14, and
 * Amazon's two get 62 and 63. They stay unique as long as no merchant has more than ten amounts. A
 * merchant without a logo gets an empty image path.
 */
const optionsOf = (merchant: Merchant, origin: string) =>
  merchant.amounts.map((amount, index) => ({
    id: { id: merchant.id * 10 + index + 2, type: merchant.type },
    type: merchant.type,
    categoryId: merchant.id,
    name: `${merchant.name} ${amount} USD`,
    imagePath: picture(origin, merchant.logo && `${merchant.logo}-card`),
    payout: { amount, currency: 'USD' },
    units: amount * COINS_PER_DOLLAR,
    highlighted: index === 0,
    conditions: termsOf(merchant),
    conditionsLink: '',
    voucherType: merchant.type === 'voucherSponsored' ? 'codeOnly' : undefined,
  }))

const categoryOf = (merchant: Merchant, origin: string) => ({
  name: merchant.name,
  imagePath: picture(origin, merchant.logo),
})

/**
 * Searches all merchants, also those for other brands, since the GraphQL catalogue offers them
 * too. Id and type must both match: 12 with `paypal` is found, 12 with `tango` gives undefined.
 * The options are built anew for each search, so the caller may keep what it gets.
 */
export function findOption(id: number, type: string, origin: string) {
  return MERCHANTS.flatMap(merchant =>
    optionsOf(merchant, origin).map(option => ({ option, category: categoryOf(merchant, origin) })),
  ).find(({ option }) => option.id.id === id && option.type === type)
}

/** The REST catalogue. */
export const payoutTypes = (origin: string) =>
  MERCHANTS.filter(({ isForOtherBrands }) => !isForOtherBrands).map((merchant, place) => ({
    ...categoryOf(merchant, origin),
    id: merchant.id,
    description: describe(merchant),
    provider: merchant.provider,
    place,
    merchantTypes: [],
    promotionImagePath: '',
    options: optionsOf(merchant, origin),
  }))

/**
 * An option of 5000 units costs 5000 at bronze, 4500 at silver and 4000 at gold. Only bronze is
 * marked as available, whatever level the user has. `Number` is needed because the pairs mix texts
 * and numbers in their type.
 */
const levelPrices = (units: number) =>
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

/**
 * Field names have to match the objects that `catalogue` returns, as a field that is missing there
 * comes out as null, or as an error where the type ends in `!`. `units` is a Float because a
 * discount can leave a fraction.
 */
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

/** The GraphQL catalogue: all merchants by group, with their prices at each account level. */
export const catalogue = (origin: string) => ({
  // Without an id all groups are returned, and an id that no group has gives an empty list.
  // `place` restarts in each group: ZBD is 1 within cash, though it is 3 in the REST catalogue.
  // Spreading `payout` supplies the option's `amount` and `currency`, and the nested option id is
  // flattened to a number, as the schema wants an Int.
  payoutOptions: ({ payoutTypeId }: { payoutTypeId?: number }) => ({
    payoutTypes: GROUPS.filter(({ id }) => payoutTypeId === undefined || id === payoutTypeId).map(group => ({
      ...group,
      image: '',
      place: group.id,
      withHeader: true,
      merchants: MERCHANTS.filter(merchant => merchant.group === group.slug).map((merchant, place) => ({
        id: merchant.id,
        name: merchant.name,
        type: merchant.type,
        description: describe(merchant),
        image: picture(origin, merchant.logo),
        place,
        promotionImage: '',
        provider: merchant.provider,
        providerId: merchant.id,
        providerName: merchant.provider,
        options: optionsOf(merchant, origin).map(({ id, name, type, payout, units, conditions }, place) => ({
          ...payout,
          id: id.id,
          name,
          type,
          units,
          place,
          conditions,
          image: picture(origin, merchant.logo),
          affiliateLink: '',
          conditionLink: '',
          ctaOne: '',
          voucherTos: '',
          loyaltyLevels: levelPrices(units),
        })),
      })),
    })),
  }),
})

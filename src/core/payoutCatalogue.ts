import type { MerchantTypeData, Payout } from './backendRecords'

export interface LoyaltyLevel {
  available: boolean
  /** For example "20%". */
  discount: string
  name: string
  /** The price in coins at this level. */
  units: number
}

/** One amount of a merchant, as the merchant catalogue has it. */
export interface MerchantOption {
  affiliateLink: string
  /** The money paid out. */
  amount: number
  conditionLink: string
  conditions: string
  ctaOne: string
  currency: string
  id: number
  image: string
  name: string
  place: number
  type: string
  /** The price in coins. */
  units: number
  voucherTos: string
  loyaltyLevels: LoyaltyLevel[]
}

export interface PayoutMerchant {
  description: string
  id: number
  image: string
  name: string
  place: number
  promotionImage: string
  provider: string
  providerId: number
  providerName: string
  /** The payout method; its letter case doesn't count. */
  type: string
  options: MerchantOption[]
}

/** A group of merchants, such as the one with the slug "cash". */
export interface GraphQLPayoutType {
  id: number
  image: string
  name: string
  place: number
  slug: string
  withHeader: boolean
  merchants?: PayoutMerchant[]
}

export interface PayoutCatalogueAnswer {
  payoutOptions: { payoutTypes: GraphQLPayoutType[] }
}

/** One thing that coins can be turned into; both catalogues come down to this record. */
export interface PayoutOption {
  /** The REST catalogue sends both parts together; the app works with the plain number. */
  id: number | { id: number; type: string }
  type?: string
  name?: string
  imagePath?: string
  payout?: Payout
  units?: number
  highlighted?: boolean
  exchange?: { rate: number; currency: string }
  conditions?: string
  conditionsLink?: string
  validityEnd?: string
  voucherTos?: string
  voucherType?: string
  voucherAffiliateLink?: string
  cta?: string
  // From the merchant catalogue
  affiliateLink?: string
  amount?: number
  conditionLink?: string
  currency?: string
  ctaOne?: string
  image?: string
  place?: number
  loyaltyLevels?: LoyaltyLevel[]
  merchant?: PayoutMerchant
  affiliateType?: string
}

/** A payout type of the REST catalogue. */
export interface PayoutTypeData {
  id: number
  name: string
  imagePath: string
  description: string
  provider?: string
  place: number
  merchantTypes?: MerchantTypeData[]
  promotionImagePath?: string
  options: PayoutOption[]
}

/** What a payout screen shows for one payout type. */
export interface PayoutCategory {
  id: number
  name: string
  imagePath: string
  description: string
  /** The type of the first option. */
  optionType: string
  provider: string
  merchantTypes: MerchantTypeData[]
  promotionImagePath: string
}

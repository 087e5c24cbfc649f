/*
 * Describes the backend's records as io-ts codecs and derives from each a static type of the same
 * name, so that the check at runtime and the type cannot drift apart. Small codecs such as
 * `Amount` are nested in larger ones, and `record`, `unchecked` and `nullable` cover the recurring
 * shapes. If decoding fails, `describeValidationErrors` turns the errors into a short text. The
 * codecs refer to each other while the module loads, so each has to stand above those that use it.
 */
import * as t from 'io-ts'

/**
 * The values are ordered by severity and compared by size, so a new one must fit into that order.
 * `ProfileData` accepts any number here, also one between these steps.
 */
export enum FraudStatus {
  NONE = 0,
  RESTRICTED = 16,
  SUSPECTED = 32,
  HARDCORE = 64,
}

/**
 * Validation does not enforce this list: a profile with the gender "other" passes, so code that
 * tells the values apart needs a case for the rest.
 */
export enum Gender {
  MALE = 'male',
  FEMALE = 'female',
  DEFAULT = 'default',
}

export enum RegistrationType {
  FACEBOOK = 'facebook',
  GOOGLE = 'google',
  EMAIL = 'email',
  ANONYMOUS = 'anonymous',
}

/**
 * Wallet extras take their status unchecked, so a value that is not listed here can reach the app.
 */
export enum PayoutStatus {
  UNCHECKED = 'unchecked',
  OPEN = 'open',
  AWAITING_PAYPAL = 'awaiting_paypal',
  AWAITING_USER = 'awaiting_user',
  DONE = 'done',
  PENDING = 'pending',
  ERROR = 'error',
  IGNORE = 'ignore',
  SERVICE_PROVIDER_ERROR = 'service_provider_error',
  MANUAL = 'manual',
  BLOCKED = 'blocked',
  LOST = 'lost',
}

/** A record with its required and its optional fields; others are dropped when it is validated. */
const record = <R extends t.Props, O extends t.Props>(required: R, optional: O) =>
  t.exact(t.intersection([t.type(required), t.partial(optional)]))
/** A field whose values the app knows, but takes as they come. */
const unchecked = <T>() => t.any as t.Type<T>
/**
 * Null is allowed, a missing value is not: as a required field, `birthDate` may be null but not
 * undefined.
 */
const nullable = <C extends t.Mixed>(codec: C) => t.union([codec, t.null])

/**
 * Codec and type share one name, which TypeScript allows because values and types are kept apart;
 * a single import brings both. The amount must be a real number: "5" is refused.
 */
export const Amount = t.exact(t.type({ amount: t.number, currency: t.string }))
export type Amount = t.TypeOf<typeof Amount>

export const AuthResponse = t.exact(t.type({ accessToken: t.string, refreshToken: t.string }))
export type AuthResponse = t.TypeOf<typeof AuthResponse>

/**
 * A missing or wrong required field refuses the whole profile. `email` has to be a string, so null
 * fails there, while `name` may be a string, null or absent.
 */
export const ProfileData = record(
  {
    birthDate: nullable(t.string),
    fraudStatus: t.number,
    countryIso: t.string,
    email: t.string,
    offerwalls: nullable(t.array(t.number)),
  },
  {
    name: nullable(t.string),
    gender: unchecked<Gender | null>(),
    registrationType: unchecked<RegistrationType>(),
  },
)
export type ProfileData = t.TypeOf<typeof ProfileData>

export const EmailVerificationStatus = t.exact(t.type({ verified: t.boolean }))
export type EmailVerificationStatus = t.TypeOf<typeof EmailVerificationStatus>

/** A payee of whom the payout provider holds everything. */
export const COMPLETE_PAYEE = {
  addressLine1: true,
  city: true,
  country: true,
  dateOfBirth: true,
  email: true,
  firstName: true,
  lastName: true,
  postalCode: true,
  stateProvince: true,
  verified: true,
}

/**
 * Each flag says whether the provider holds that detail, not what it is. The keys are those of
 * `COMPLETE_PAYEE`, so a field added to one belongs in the other too.
 */
export const HyperWalletUserData = t.exact(
  t.type({
    addressLine1: t.boolean,
    city: t.boolean,
    country: t.boolean,
    dateOfBirth: t.boolean,
    email: t.boolean,
    firstName: t.boolean,
    lastName: t.boolean,
    postalCode: t.boolean,
    stateProvince: t.boolean,
    verified: t.boolean,
  }),
)
export type HyperWalletUserData = t.TypeOf<typeof HyperWalletUserData>

/**
 * Here the details themselves are sent, all as strings and all required. The address is
 * `addressLine`, not `addressLine1` as in the flags above.
 */
export const HyperWalletUserDataCreate = t.exact(
  t.type({
    firstName: t.string,
    lastName: t.string,
    email: t.string,
    dateOfBirth: t.string,
    addressLine: t.string,
    city: t.string,
    country: t.string,
    stateProvince: t.string,
    postalCode: t.string,
  }),
)
export type HyperWalletUserDataCreate = t.TypeOf<typeof HyperWalletUserDataCreate>

/** The answer to a created payee: anything but a `response`, which only failures carry. */
export const HyperWalletUserCreate = t.type({ response: t.undefined })
/**
 * Unlike its neighbours this codec is not exact, so further fields of the answer survive decoding.
 */
export type HyperWalletUserCreate = t.TypeOf<typeof HyperWalletUserCreate>

export const CouponResponse = t.exact(t.type({ code: t.string }))
export type CouponResponse = t.TypeOf<typeof CouponResponse>

export const PayoutId = t.exact(t.type({ id: t.number, type: t.string }))
export type PayoutId = t.TypeOf<typeof PayoutId>

/**
 * Both fields may be null, but both must be there: an empty object is refused.
 */
export const Payout = t.exact(t.type({ amount: nullable(t.number), currency: nullable(t.string) }))
export type Payout = t.TypeOf<typeof Payout>

export const MerchantTypeData = t.exact(
  t.type({ merchantTypeId: t.number, merchantName: t.string, categoryPlace: t.number, merchantTypePlace: t.number }),
)
export type MerchantTypeData = t.TypeOf<typeof MerchantTypeData>

/**
 * Used only inside the wallet extras. The option's `id` is itself a record of number and type, and
 * its conditions and payout may be missing.
 */
const PayoutChoice = t.exact(
  t.type({
    category: t.exact(t.type({ name: t.string, imagePath: t.string })),
    option: record(
      { id: PayoutId, imagePath: t.string, categoryId: t.number, name: t.string, units: t.number },
      { conditions: t.string, conditionsLink: t.string, payout: Payout },
    ),
  }),
)

/**
 * Every field may be missing, but none of the checked ones may be null: {} passes, { level: null }
 * does not.
 */
export const OptionalExtraWalletData = t.exact(
  t.partial({
    appId: t.string,
    recruiter: t.string,
    recruited: t.string,
    type: t.string,
    fromDay: t.number,
    untilDay: t.number,
    level: t.number,
    pxp: t.number,
    reason: t.string,
    categoryId: t.number,
    offerId: t.string,
    campaignName: t.string,
    optionId: t.number,
    status: unchecked<PayoutStatus>(),
    app_name: t.string,
    app_icon: t.string,
    code: t.string,
    option: PayoutChoice,
    affiliateLink: t.string,
    payout: Payout,
  }),
)
/** Wallet answers are not validated, so these further fields of the backend reach the app too. */
export type OptionalExtraWalletData = t.TypeOf<typeof OptionalExtraWalletData> & {
  /**
   * The fields added here are unknown to the codec, which is exact, so decoding would drop them.
   */
  name?: string
  /** Seconds of play. */
  played?: number
  payoutBonus?: { type?: string; source?: string }
  /** Written by the app when it lists the wallet beside the installed games. */
  appName?: string
  /**
   * Distinct from `app_name` and `app_icon`, which are the backend's own fields.
   */
  appIcon?: string
}

/**
 * The cast only widens the static type; at runtime the codec still checks and keeps just its own
 * fields.
 */
const extra = nullable(OptionalExtraWalletData as t.Type<OptionalExtraWalletData>)

/**
 * `extra` has to be present even if it is null. Only `type` may be missing, and it is taken
 * whatever it holds.
 */
export const WalletEntriesData = record(
  { createdOn: t.string, elementCount: t.number, value: Amount, extra },
  { type: unchecked<string>() },
)
export type WalletEntriesData = t.TypeOf<typeof WalletEntriesData>

/**
 * One invalid entry is enough to refuse the whole wallet.
 */
export const WalletData = t.exact(t.type({ entries: t.array(WalletEntriesData), balance: Amount }))
export type WalletData = t.TypeOf<typeof WalletData>

/**
 * Differs from a wallet entry in its date field, `created_at` instead of `createdOn`, and has no
 * `elementCount`.
 */
export const VaultEntriesData = record({ created_at: t.string, value: Amount, extra }, { type: unchecked<string>() })
export type VaultEntriesData = t.TypeOf<typeof VaultEntriesData>

export const WelcomeBonusData = t.exact(t.type({ type: t.string, value: Amount }))
export type WelcomeBonusData = t.TypeOf<typeof WelcomeBonusData>

/** Names each field that failed and the kind of value found there; the value itself may be private. */
export function describeValidationErrors(errors: t.Errors): string {
  const lines = errors.map(({ context, value }) => {
    // The root's empty key drops out, and so do numbers: positions in a list as well as those that
    // io-ts gives to the members of an intersection or union. What was `entries.0.value.amount`
    // with such numbers becomes `entries.value.amount`.
    const path = context.map(({ key }) => key).filter(key => key && Number.isNaN(Number(key)))
    // `typeof` says "object" for null and for lists, so these two are named first. With no path
    // left, the answer as a whole was wrong.
    return `${path.join('.') || 'answer'}: ${value === null ? 'null' : Array.isArray(value) ? 'list' : typeof value}`
  })
  // A nullable field fails once for each alternative, and a list may fail in many entries alike;
  // the set names such a failure once.
  return [...new Set(lines)].join(', ')
}

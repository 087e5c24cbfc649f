const PAYOUT_TYPE_FIELDS = 'id image name place slug withHeader'

const PAYOUT_TYPES_QUERY = `query PayoutOptions {
  payoutOptions {
    payoutTypes { ${PAYOUT_TYPE_FIELDS} }
  }
}`

const PAYOUT_OPTIONS_BY_TYPE_QUERY = (payoutTypeId: number) => `query PayoutOptions {
  payoutOptions(payoutTypeId: ${payoutTypeId}) {
    payoutTypes {
      ${PAYOUT_TYPE_FIELDS}
      merchants {
        description id image name place promotionImage provider providerId providerName type
        options {
          affiliateLink amount conditionLink conditions ctaOne currency id image name place type units voucherTos
          loyaltyLevels { available discount name units }
        }
      }
    }
  }
}`

/** Writes the queries of the merchant catalogue. */
export class GraphQLQueryBuilder {
  getPayoutTypesQuery(): string {
    return PAYOUT_TYPES_QUERY
  }

  /** The id comes from the backend and becomes part of the query, so anything but a whole number is refused. */
  getPayoutMerchantsQuery(payoutTypeId: number): string {
    if (!Number.isSafeInteger(payoutTypeId)) throw new Error(`A payout type id is a whole number, not ${payoutTypeId}`)
    return PAYOUT_OPTIONS_BY_TYPE_QUERY(payoutTypeId)
  }
}

export const VOUCHER_TYPE = 'voucher'

/** How many cards a scrolling row shows; the cut one hints that there are more. */
export const CARDS_IN_VIEW = 4.6

/** Up to three cards share the width; more of them scroll. */
export function calculateCardWidth(categories: readonly unknown[], availableWidth: number) {
  const isScrollable = categories.length >= 4
  return { widthOfCard: availableWidth / (isScrollable ? CARDS_IN_VIEW : Math.max(1, categories.length)), isScrollable }
}

interface TrackedCategory {
  id: number
  slug: string
}

/** Makes a list's viewability callback that reports each card once, for as long as the caller keeps the keys. */
export function createCategoryTrackingHandler(
  categories: TrackedCategory[],
  reportedKeys: string[],
  report: (slug: string, id: string, position: number, type: string) => void,
) {
  const positions = new Map(categories.map(({ slug }, position) => [slug, position]))
  return ({ viewableItems }: { viewableItems: { item: TrackedCategory; key: string }[] }) => {
    const reported = new Set(reportedKeys)
    for (const { item, key } of viewableItems) {
      if (reported.has(key)) continue
      reported.add(key)
      reportedKeys.push(key)
      report(item.slug, String(item.id), positions.get(item.slug) ?? -1, VOUCHER_TYPE)
    }
  }
}

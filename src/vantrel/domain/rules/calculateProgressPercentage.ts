/** From so many coins and percent on, each further percent takes so many coins. The last stage comes first. */
const STAGES = [
  { coins: 1160, percent: 80, coinsPerPercent: 1000 },
  { coins: 410, percent: 50, coinsPerPercent: 25 },
  { coins: 10, percent: 10, coinsPerPercent: 10 },
]

/** How full a bar without a goal is: the first coins move it fast, so that every user sees it move. */
export function calculateProgressPercentage(coins: number): number {
  const stage = STAGES.find(stage => coins >= stage.coins)
  if (!stage) return Math.max(0, coins)
  return Math.min(100, stage.percent + Math.floor((coins - stage.coins) / stage.coinsPerPercent))
}

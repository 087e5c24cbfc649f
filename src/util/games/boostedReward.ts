export function roundedDiv(dividend: number, divisor: number): number {
  return Math.round(dividend / divisor)
}

/**
 * What a task pays while our own booster runs. The coins come with the game's promotion in them, which the booster
 * replaces. It is for games installed since it began; an install time of 0 is that of a game not installed.
 */
export function calculateBoostedReward(
  coins: number,
  isQvPromo: boolean,
  qvFactor: number,
  factor: number,
  qvBoosterStartTime: number,
  installTime: number,
): number {
  if (!isQvPromo) return Math.round(coins)
  const isBoosted = installTime === 0 || installTime > qvBoosterStartTime
  return roundedDiv(coins * (isBoosted ? qvFactor : 1), factor)
}

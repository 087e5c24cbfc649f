/** Where the global booster stands now. */
export function calculateBoosterTimeState(endsAt: Date, cooldownEndsAt: Date) {
  // One reading of the clock serves both differences, so the two times left refer to the same
  // moment.
  const now = Date.now()
  const timeLeftMs = Math.max(0, endsAt.getTime() - now)
  const cooldownLeftMs = Math.max(0, cooldownEndsAt.getTime() - now)
  const isActive = timeLeftMs > 0
  return { timeLeftMs, cooldownLeftMs, isActive, isOnCooldown: !isActive && cooldownLeftMs > 0 }
}

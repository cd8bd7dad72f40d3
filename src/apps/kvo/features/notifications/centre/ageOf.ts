const minute = 60
const hour = 60 * minute
const day = 24 * hour

/** Returns the time since or until `created` in whole units. Takes Unix times in seconds. */
export function ageOf(created: number, now = Date.now() / 1000): { unit: 's' | 'm' | 'h' | 'd'; count: number } {
  const age = Math.abs(now - created)
  const [unit, length] =
    age < minute
      ? (['s', 1] as const)
      : age < hour
        ? (['m', minute] as const)
        : age < day
          ? (['h', hour] as const)
          : (['d', day] as const)
  return { unit, count: Math.max(1, Math.round(age / length)) }
}

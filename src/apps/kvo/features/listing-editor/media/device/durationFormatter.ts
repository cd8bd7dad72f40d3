/** Minutes and seconds. */
export function durationFormatter(seconds: number): string {
  const all = Math.round(seconds)
  return `${Math.floor(all / 60)}:${all % 60}`
}

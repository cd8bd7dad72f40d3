/** Formats minutes and seconds without leading zeros: 65 seconds are "1:5". */
export function durationFormatter(seconds: number): string {
  const all = Math.round(seconds)
  return `${Math.floor(all / 60)}:${all % 60}`
}

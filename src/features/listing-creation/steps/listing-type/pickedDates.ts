/** What a calendar shows for a date of the draft. */
export function pickedDates(date: string | null | undefined): Date[] {
  const picked = new Date(date ?? Number.NaN)
  return Number.isNaN(picked.getTime()) ? [] : [picked]
}

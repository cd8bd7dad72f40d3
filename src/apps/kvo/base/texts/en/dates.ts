/** Dates, ranges and schedules. */
export const dates = {}

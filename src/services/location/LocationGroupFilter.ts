/** The two groups that Malaysia's locations fall into. */
export const LocationGroupFilter = {
  KlangValley: 'klangvalley',
  NonKlangValley: 'nonklangvalley'
} as const
export type LocationGroupFilter = (typeof LocationGroupFilter)[keyof typeof LocationGroupFilter]

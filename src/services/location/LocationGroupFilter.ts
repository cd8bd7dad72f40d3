/** The two groups of Malaysian locations. */
export const LocationGroupFilter = {
  KlangValley: 'klangvalley',
  NonKlangValley: 'nonklangvalley'
} as const
export type LocationGroupFilter = (typeof LocationGroupFilter)[keyof typeof LocationGroupFilter]

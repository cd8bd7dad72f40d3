/** Limits Malaysian locations to those inside or outside the Klang Valley, the region around Kuala Lumpur. */
export const LocationGroupFilter = {
  KlangValley: 'klangvalley',
  NonKlangValley: 'nonklangvalley'
} as const
export type LocationGroupFilter = (typeof LocationGroupFilter)[keyof typeof LocationGroupFilter]

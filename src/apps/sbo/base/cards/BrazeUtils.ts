import type { ContentCard } from '@platform/vendors/messaging'

export const CONTENT_CARD_TYPES = { general: 'general' } as const

interface Filter {
  cards: readonly ContentCard[]
  types: readonly string[]
  /** Whether to leave out messages about the specialist package. */
  disableSpecialist?: boolean
}

/** Filters Braze content cards, which are Sembrio's messages to the agent. */
export const BrazeUtils = {
  /** Returns the content cards of the given types, newest first. */
  filterContentCards: ({ cards, types, disableSpecialist }: Filter): ContentCard[] =>
    cards
      .filter(({ extras }) => types.includes(extras?.type ?? ''))
      .filter(({ extras }) => !disableSpecialist || extras?.projectType !== 'specialist')
      .sort((a, b) => (b.created ?? 0) - (a.created ?? 0)),

  getUnreadContentCards: (cards: readonly ContentCard[]): ContentCard[] => cards.filter(({ viewed }) => !viewed)
}

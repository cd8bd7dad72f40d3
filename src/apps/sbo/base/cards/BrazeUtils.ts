import type { ContentCard } from '@platform/messaging'

export const CONTENT_CARD_TYPES = { general: 'general' } as const

interface Filter {
  cards: readonly ContentCard[]
  types: readonly string[]
  /** Leaves out messages about the specialist package. */
  disableSpecialist?: boolean
}

/** Filters the messages that Sembrio sends to the agent. */
export const BrazeUtils = {
  /** Returns the newest cards first. */
  filterContentCards: ({ cards, types, disableSpecialist }: Filter): ContentCard[] =>
    cards
      .filter(({ extras }) => types.includes(extras?.type ?? ''))
      .filter(({ extras }) => !disableSpecialist || extras?.projectType !== 'specialist')
      .sort((a, b) => (b.created ?? 0) - (a.created ?? 0)),

  getUnreadContentCards: (cards: readonly ContentCard[]): ContentCard[] => cards.filter(({ viewed }) => !viewed)
}

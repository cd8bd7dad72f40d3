import type { ContentCard } from '@platform/messaging'

export const CONTENT_CARD_TYPES = { general: 'general' } as const

interface Filter {
  cards: readonly ContentCard[]
  types: readonly string[]
  /** Leaves out what is about the specialist package. */
  disableSpecialist?: boolean
}

/** Chooses among the messages that the makers leave for the agent. */
export const BrazeUtils = {
  /** The newest first. */
  filterContentCards: ({ cards, types, disableSpecialist }: Filter): ContentCard[] =>
    cards
      .filter(({ extras }) => types.includes(extras?.type ?? ''))
      .filter(({ extras }) => !disableSpecialist || extras?.projectType !== 'specialist')
      .sort((a, b) => (b.created ?? 0) - (a.created ?? 0)),

  getUnreadContentCards: (cards: readonly ContentCard[]): ContentCard[] => cards.filter(({ viewed }) => !viewed)
}

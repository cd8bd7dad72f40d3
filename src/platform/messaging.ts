import { openPlainStore } from './plainStore'
import { readJson } from './readBody'
import { serviceAddress } from './settings'

/** A message that the maker leaves in the app for one agent. */
export interface ContentCard {
  id: string
  title?: string
  cardDescription?: string
  /** The address of its picture. */
  image?: string
  url?: string
  /** When it was made, as a number. */
  created?: number
  pinned?: boolean
  dismissed?: boolean
  clicked?: boolean
  viewed?: boolean
  extras?: Record<string, string | undefined>
}

export type CardEvent = 'dismissed' | 'clicked' | 'viewed'

interface Known {
  user?: string
  email?: string
  cards: ContentCard[]
}

const key = 'cards'
const store = () => openPlainStore('messaging')

function read(): Known {
  try {
    return JSON.parse(store().get(key) ?? '') as Known
  } catch {
    return { cards: [] }
  }
}
const keep = (known: Known) => store().set(key, JSON.stringify(known))

const listeners = new Set<(cards: ContentCard[]) => void>()
const keepCards = (known: Known) => {
  keep(known)
  for (const listener of [...listeners]) listener(known.cards)
}

async function ask(path: string, body?: object): Promise<unknown> {
  const response = await fetch(
    `${serviceAddress('messaging')}/v1/${path}`,
    body && { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) }
  )
  if (!response.ok) throw new Error(`The messaging service answered ${response.status}`)
  return body ? undefined : readJson(response)
}

/** The answer may be older than what the agent has done since it was asked for. No mark is ever taken back. */
function withMarks(card: ContentCard, known: ContentCard[]): ContentCard {
  const before = known.find(({ id }) => id === card.id)
  if (!before) return card
  return {
    ...card,
    dismissed: card.dismissed || before.dismissed,
    clicked: card.clicked || before.clicked,
    viewed: card.viewed || before.viewed
  }
}

const ofUser = (user: string) => `users/${encodeURIComponent(user)}`

/** What the maker tells agents outside the app's own screens. */
export const messaging = {
  // Push notifications need a vendor's service, which this build does not have: none ever arrives.
  openingNotification: async (): Promise<{ url?: string } | null> => null,
  /** Tells whether the agent was asked. */
  requestPushPermission: async (): Promise<boolean> => false,

  /** From now on messages are for this agent; those of the one before are forgotten. */
  changeUser(user: string) {
    if (read().user !== user) keep({ user, cards: [] })
  },

  /** Where the maker reaches the agent by e-mail. */
  async changeEmail(email: string): Promise<void> {
    const known = read()
    if (!known.user || known.email === email) return
    await ask(`${ofUser(known.user)}/email`, { email })
    const now = read()
    if (now.user === known.user) keep({ ...now, email })
  },

  /** Hears of the cards whenever they were fetched or marked. */
  observeCards(listener: (cards: ContentCard[]) => void): () => void {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },

  /** Another name under which the service knows this phone, and the agent if there is one. */
  async addAlias(alias: string, label: string): Promise<void> {
    await ask('aliases', { alias, label, user: read().user })
  },

  /** The cards as they were last fetched. */
  cachedCards: (): ContentCard[] => read().cards,

  async fetchCards(): Promise<ContentCard[]> {
    const { user } = read()
    if (!user) return []
    const answer = (await ask(`${ofUser(user)}/cards`)) as ContentCard[]
    const now = read()
    if (now.user !== user) return []
    const cards = answer.map(card => withMarks(card, now.cards))
    keepCards({ ...now, cards })
    return cards
  },

  reportCard: (id: string, event: CardEvent): Promise<void> => messaging.reportCards([id], event),

  /** Tells of one after the other, up to the first that fails. Their marks are kept, and heard of, together. */
  async reportCards(ids: readonly string[], event: CardEvent): Promise<void> {
    const { user } = read()
    if (!user) return
    const told = new Set<string>()
    try {
      for (const id of ids) {
        await ask(`${ofUser(user)}/cards/${encodeURIComponent(id)}/events`, { event })
        told.add(id)
      }
    } finally {
      // Other reports and new cards may have come meanwhile.
      const now = read()
      if (now.user === user && told.size > 0) {
        keepCards({ ...now, cards: now.cards.map(card => (told.has(card.id) ? { ...card, [event]: true } : card)) })
      }
    }
  }
}

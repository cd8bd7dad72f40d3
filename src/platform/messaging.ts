import { openPlainStore } from './plainStore'
import { readJson } from './readBody'
import { serviceAddress } from './settings'

/** A message for one agent, shown in the notification centre. */
export interface ContentCard {
  id: string
  title?: string
  cardDescription?: string
  /** Address of the picture. */
  image?: string
  url?: string
  /** In seconds since 1970. */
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

/** Keeps the marks that a card already has, since the response may be older than they are. Marks are never removed. */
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

/** Client of the messaging service, which sends agents cards and notifications. */
export const messaging = {
  // Push notifications need a vendor's service, which this build doesn't have, so none ever arrive.
  openingNotification: async (): Promise<{ url?: string } | null> => null,
  /** Resolves to whether the agent was asked. */
  requestPushPermission: async (): Promise<boolean> => false,

  /** Switches to this agent's messages, and drops those of the previous agent. */
  changeUser(user: string) {
    if (read().user !== user) keep({ user, cards: [] })
  },

  /** Sends the agent's e-mail address to the service, if it has changed. */
  async changeEmail(email: string): Promise<void> {
    const known = read()
    if (!known.user || known.email === email) return
    await ask(`${ofUser(known.user)}/email`, { email })
    const now = read()
    if (now.user === known.user) keep({ ...now, email })
  },

  /** Calls the listener whenever the cards have been fetched or marked. */
  observeCards(listener: (cards: ContentCard[]) => void): () => void {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },

  /** Registers another name for this phone, and for the agent if one is signed in. */
  async addAlias(alias: string, label: string): Promise<void> {
    await ask('aliases', { alias, label, user: read().user })
  },

  /** The cards of the last fetch. */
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

  /**
   * Reports the cards one by one, up to the first failure. The reported ones are marked together, so listeners are
   * called once.
   */
  async reportCards(ids: readonly string[], event: CardEvent): Promise<void> {
    const { user } = read()
    if (!user) return
    const reported = new Set<string>()
    try {
      for (const id of ids) {
        await ask(`${ofUser(user)}/cards/${encodeURIComponent(id)}/events`, { event })
        reported.add(id)
      }
    } finally {
      // Other reports or new cards may have arrived in the meantime.
      const now = read()
      if (now.user === user && reported.size > 0) {
        keepCards({ ...now, cards: now.cards.map(card => (reported.has(card.id) ? { ...card, [event]: true } : card)) })
      }
    }
  }
}

import { referenceData } from '@sbo/base/codes/referenceData'
import { createPerWorld } from '../createPerWorld'
import { randomFrom } from '../data/random'
import type { Agent } from '../data/types'
import type { World } from '../data/World'
import { type Credit, type CreditUse, usesOf } from '../listings/credits'
import { adCreditsFor, listingPrice, paysWithAdCredits } from './quotes'
import { togglesOf } from './switches'

const { premium, featured, standard } = referenceData.productCodes
const day = 86_400_000

/** Types of credits by the name that Sembrio's service uses. */
export const creditTypes: Record<string, Credit> = {
  listing: 'listingCredit',
  adcredit: 'adCredit',
  credit: 'featuredCredit',
  universalcredit: 'universalCredit'
}

interface Book {
  /** Purchases from before the sandbox started. */
  earlier: CreditUse[]
  /**
   * The agent's subscription packages, in the order in which they end. All but the last have a fixed number of credits.
   */
  packages: { ends: string; allotted: Partial<Record<Credit, number>> }[]
}

export const hasSubscription = ({ username }: Agent) => !username.startsWith('new.')

function earlierUses(world: World, agent: Agent): CreditUse[] {
  const listings = world.listingsOf(agent.id)
  if (listings.length === 0) return []
  const random = randomFrom(`credits of ${agent.username}`)
  const worth = (credit: 'listingCredit' | 'featuredCredit', amount: number) =>
    paysWithAdCredits(world, agent)
      ? { credit: 'adCredit' as const, amount: amount * adCreditsFor[credit] }
      : { credit, amount }
  const count = agent.username.startsWith('thousands.') ? 3000 : Math.min(listings.length, 60)
  const uses = Array.from({ length: count }, (_, index): CreditUse => {
    const listing = listings[index % listings.length]!
    // Half of the purchases are from the last month.
    const at = world.started - Math.round(random.between(2, index % 2 ? 28 * 24 : 300 * 24) * 3_600_000)
    const common = { at, listingId: listing.id }
    const kind = index % 4
    if (kind === 0)
      return { ...common, activity: 'publish', ...worth('listingCredit', listingPrice(listing)), productCode: standard }
    if (kind === 1) return { ...common, activity: 'readvertise', credit: 'adCredit', amount: listingPrice(listing) }
    const isPremium = kind === 3
    const tier = isPremium ? { productCode: premium, days: 30 } : { productCode: featured, days: 7 }
    return { ...common, activity: 'upgrade', ...worth('featuredCredit', isPremium ? 10 : 3), ...tier }
  })
  return uses.sort((one, other) => other.at - one.at)
}

const sumOf = (uses: readonly CreditUse[], credit: Credit) =>
  uses.reduce((sum, use) => (use.credit === credit ? sum + use.amount : sum), 0)

const books = createPerWorld(() => new Map<number, Book>())

function bookOf(world: World, agent: Agent): Book {
  const known = books(world).get(agent.id)
  if (known) return known
  const earlier = earlierUses(world, agent)
  const packages: Book['packages'] = [{ ends: agent.package.ends, allotted: {} }]
  if (agent.username.startsWith('agent.')) {
    const allotted = Object.fromEntries(
      Object.values(creditTypes).map(credit => {
        const spent = sumOf([...earlier, ...usesOf(world, agent)], credit)
        return [credit, spent + Math.round(agent.credits[credit] / 3)]
      })
    )
    packages.unshift({ ends: new Date(world.started + 18 * day).toISOString(), allotted })
  }
  const book = { earlier, packages }
  books(world).set(agent.id, book)
  return book
}

/** Returns all the agent's purchases, newest first. */
export const allUsesOf = (world: World, agent: Agent): CreditUse[] => [
  ...usesOf(world, agent),
  ...bookOf(world, agent).earlier
]

/** Returns how many credits of one kind the agent received, has spent and has left, in total and by package. */
export function accountOf(world: World, now: Date, agent: Agent, credit: Credit) {
  const { packages } = bookOf(world, agent)
  const available = agent.credits[credit]
  const used = sumOf(allUsesOf(world, agent), credit)
  let [unplaced, unspent, left] = [available + used, used, available]
  const rows = packages.map(({ ends, allotted }, index) => {
    const isLast = index === packages.length - 1
    const provisioned = isLast ? unplaced : Math.min(unplaced, allotted[credit] ?? 0)
    unplaced -= provisioned
    const spentHere = Math.min(provisioned, unspent)
    unspent -= spentHere
    // Credits that are left when a package ends move to the next package.
    const rest = isLast ? left : new Date(ends) < now ? 0 : provisioned - spentHere
    left -= rest
    return { ends, provisioned, available: rest }
  })
  return { provisioned: available + used, used, available, rows }
}

/** Returns the agent's credits from before a conversion to another type, and the credits that replaced them. */
export function conversionsOf(world: World, agent: Agent) {
  const toggles = togglesOf(world, agent)
  if (toggles.isUnifiedAdProductAppEnabled) {
    const made = (brand: 'kvo' | 'sbo', credits: number) => [
      { type: 'adcredit', fromType: null, brand, total: credits },
      { type: 'universalcredit', fromType: 'adcredit', brand, total: credits * 5 }
    ]
    return [...made('kvo', 30), ...made('sbo', 80)]
  }
  if (!toggles.isCreditFlattening) return []
  const { featuredCredit, listingCredit } = adCreditsFor
  return [
    { type: 'credit', fromType: null, brand: 'sbo', total: 20 },
    { type: 'adcredit', fromType: 'credit', brand: 'sbo', total: 20 * featuredCredit },
    { type: 'listing', fromType: null, brand: 'sbo', total: 15 },
    { type: 'adcredit', fromType: 'listing', brand: 'sbo', total: 15 * listingCredit }
  ]
}

import { createPerWorld } from '../createPerWorld'
import { type Home, homes } from './homes'
import { priceOf } from './makeListings'
import { randomFrom } from './random'
import type { Country, Project } from './types'
import { countryTables, type World } from './World'

/** A sale or letting of a home in the public registers. */
export interface Transaction {
  id: number
  country: Country
  projectId: number
  home: Home
  type: 'SALE' | 'RENT'
  /** YYYY-MM-DD */
  date: string
  price: number
  /** For private homes in Singapore: stamp duty is due if the home is sold again by this day. */
  stampDutyUntil?: string
  /** For public housing: the buyers have to live in the home until this day. */
  minimumOccupationUntil?: string
}

const day = 24 * 3600 * 1000
/**
 * Number of years with transactions. It is longer than the minimum occupation period, so that some public flats are
 * sold.
 */
const years = 6
const transactionsPerProject = 80

/** Projects with an unusual number of sales or lettings. */
const exceptions: Record<string, { sales: number; lettings: number }> = {
  'Tampines Lakelet': { sales: 2600, lettings: 400 },
  'Newton Sterling': { sales: 0, lettings: 60 },
  'Canberra Quill': { sales: 0, lettings: 0 }
}

/** Transactions of recent years, newest first. Prices have risen slightly each year. */
export const transactions = createPerWorld(world =>
  [...homes(world)]
    .flatMap(([projectId, all]) => transactionsIn(world, world.projects.get(projectId)!, all))
    .sort((a, b) => b.date.localeCompare(a.date))
)

function transactionsIn(world: World, project: Project, all: Home[]): Transaction[] {
  const random = randomFrom(`transactions of ${project.name.en}`)
  const { sales, lettings } = exceptions[project.name.en] ?? {
    sales: transactionsPerProject * 0.6,
    lettings: transactionsPerProject * 0.4
  }
  // Sell every home once before any is sold again, because public flats can't be sold again within five years.
  const [first, ...others] = all.map(home => ({ home, order: random.next() }))
  const shuffledHomes = [first!, ...others.sort((a, b) => a.order - b.order)]
  return Array.from({ length: sales + lettings }, (_, index) => {
    const type = index < sales ? 'SALE' : 'RENT'
    const home = type === 'SALE' ? shuffledHomes[index % shuffledHomes.length]!.home : random.pick(all)
    const age = random.between(3, years * 365)
    const trend = (1 - 0.04 * (age / 365)) * (0.95 + random.next() * 0.1)
    const area = home.area ?? project.unitTypes[0]!.area
    const price = priceOf(project, area, type, home.floor ?? 1, countryTables[project.country]) * trend
    const date = new Date(world.started - age * day).toISOString().slice(0, 10)
    return {
      id: project.id * 10_000 + index,
      country: project.country,
      projectId: project.id,
      home,
      type,
      date,
      price: type === 'SALE' ? Math.round(price / 1000) * 1000 : Math.round(price / 50) * 50,
      ...(type === 'SALE' && project.country === 'sg' && periodsAfter(date, project.group))
    }
  })
}

function periodsAfter(date: string, group: Project['group']) {
  const plus = (count: number) => `${Number(date.slice(0, 4)) + count}${date.slice(4)}`.replace('-02-29', '-03-01')
  if (group === 'H') return { minimumOccupationUntil: plus(5) }
  // For purchases since 4 July 2025, the stamp duty period is four years instead of three.
  return group === 'C' ? {} : { stampDutyUntil: plus(date < '2025-07-04' ? 3 : 4) }
}

export function median(values: number[]): number {
  const sorted = [...values].sort((a, b) => a - b)
  const middle = sorted.length >> 1
  if (sorted.length === 0) return 0
  return sorted.length % 2 ? sorted[middle]! : Math.round((sorted[middle - 1]! + sorted[middle]!) / 2)
}

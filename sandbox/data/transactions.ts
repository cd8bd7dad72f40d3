import { perWorld } from '../perWorld'
import { priceOf } from './makeListings'
import { randomFrom } from './random'
import type { Country } from './types'
import { countryTables } from './World'

/** A home that was sold or let, as the public registers know it. */
export interface Transaction {
  id: number
  country: Country
  projectId: number
  type: 'SALE' | 'RENT'
  /** YYYY-MM-DD */
  date: string
  price: number
  bedrooms: number
  /** Square feet; square metres in Thailand. */
  area: number
  floor: number
  unit: string
}

const day = 24 * 3600 * 1000
const perProject = 40
const years = 3

/** What happened in the last three years, the newest first. Prices have risen a little each year. */
export const transactions = perWorld(world => {
  const found: Transaction[] = []
  for (const project of world.projects.where(({ isUnverified }) => !isUnverified)) {
    const random = randomFrom(`transactions of ${project.name.en}`)
    for (let index = 0; index < perProject; index++) {
      const { area, bedrooms } = random.pick(project.unitTypes)
      const type = random.next() < 0.6 ? 'SALE' : 'RENT'
      const floor = random.between(1, project.floors)
      const age = random.between(3, years * 365)
      const trend = (1 - 0.04 * (age / 365)) * (0.95 + random.next() * 0.1)
      const price = priceOf(project, area, type, floor, countryTables[project.country]) * trend
      found.push({
        id: project.id * 100 + index,
        country: project.country,
        projectId: project.id,
        type,
        date: new Date(world.started - age * day).toISOString().slice(0, 10),
        price: type === 'SALE' ? Math.round(price / 1000) * 1000 : Math.round(price / 50) * 50,
        bedrooms,
        area,
        floor,
        unit: String(random.between(1, 18)).padStart(2, '0')
      })
    }
  }
  return found.sort((a, b) => b.date.localeCompare(a.date))
})

export function median(values: number[]): number {
  const sorted = [...values].sort((a, b) => a - b)
  const middle = sorted.length >> 1
  if (sorted.length === 0) return 0
  return sorted.length % 2 ? sorted[middle]! : Math.round((sorted[middle - 1]! + sorted[middle]!) / 2)
}

import { createPerWorld } from '../createPerWorld'
import { randomFrom } from '../data/random'
import type { Agent, Project } from '../data/types'
import type { World } from '../data/World'
import { fromLocalTime, localTime } from '../localTime'
import { objectsOf, type SlotObject, slotTypes } from './objects'

const day = 86_400_000

/** How many agents can be featured at once for the same project, place or station. */
const maxAgentsPerObject = 4

interface SlotBooking {
  id: number
  agentId: number
  type: string
  objectId: string
  /** First day of the booking, at local midnight. */
  start: number
  end: number
  credits: number
}

interface Records {
  bookings: SlotBooking[]
  /** Slots that agents want to be notified about, as "AGENT_ID TYPE OBJECT_ID". */
  watched: Set<string>
  /** Listings that the agent has chosen to show first in a booked slot. */
  priorities: Priority[]
}

export interface Priority {
  agentId: number
  type: string
  objectId: string
  listingId: number
  listingType: string
}

/** The initial bookings. In each market, one of the sample agents' slots is running and can be extended. */
export const slotRecords = createPerWorld((world): Records => {
  const records: Records = { bookings: [], watched: new Set(), priorities: [] }
  const agents = world.agents.where(({ username }) => /^(agent|corporate)\.(sg|my)@/.test(username))
  for (const agent of agents) {
    const samples: [type: string, index: number, from: number, to: number][] = [
      ['CONDO', 0, -20, 9],
      ['CONDO', 1, -3, 86],
      ['TRANSIT', 0, -15, 14],
      ['COMM', 0, 6, 35],
      ['NEW_LAUNCH_CONDO', 0, -2, 27]
    ]
    for (const [type, index, from, to] of samples) {
      const object = objectsOf(world, agent.country, type)[index]
      if (!object) continue
      const today = dayOf(world.started, agent)
      records.bookings.push({
        id: 8000 + records.bookings.length,
        agentId: agent.id,
        type,
        objectId: object.objectId,
        start: today + from * day,
        end: today + to * day,
        credits: 90
      })
    }
  }
  return records
})

const dayOf = (time: number, { country }: Agent) => fromLocalTime(localTime(time, country).slice(0, 10), country)

/** Returns the state of the slot at this index: one in six is full, and one in six isn't open yet. */
const stateOf = (index: number) => (index % 6 === 3 ? 'full' : index % 6 === 4 ? 'closed' : 'open')

export interface Slot {
  type: string
  /** Start of the current day in local time. */
  today: number
  object: SlotObject
  own: SlotBooking[]
  running?: SlotBooking
  isExtensible: boolean
  free: number
  /** When the slot opens. Undefined if it is already open. */
  opens?: number
  /** The first day that can be booked. */
  available: number
  /** Prices in prime credits, by duration. */
  prices: Record<string, number>
}

export function slotsOf(world: World, now: Date, agent: Agent, type: string): Slot[] {
  const { bookings } = slotRecords(world)
  const today = dayOf(now.getTime(), agent)
  return objectsOf(world, agent.country, type).map((object, index) => {
    const all = bookings.filter(each => each.type === type && each.objectId === object.objectId && each.end >= today)
    const own = all.filter(({ agentId }) => agentId === agent.id).sort((a, b) => b.start - a.start)
    const running = own.find(({ start }) => start <= today)
    const state = stateOf(index)
    const random = randomFrom(`slot ${type} ${object.objectId}`)
    const others = random.between(0, 2)
    const price = random.between(20, 45) * 2
    const opens = dayOf(world.started, agent) + 12 * day
    return {
      type,
      today,
      object,
      own,
      running,
      // Agents can only extend a booking that ends soon and hasn't been extended yet.
      isExtensible: running !== undefined && running.end - today < 15 * day && own.length === 1,
      free: state === 'full' ? 0 : Math.max(0, maxAgentsPerObject - others - all.length),
      opens: state === 'closed' && opens > today ? opens : undefined,
      available: state === 'full' ? dayOf(world.started, agent) + 18 * day : today,
      prices: { '30d': price, '90d': Math.round(price * 2.7), '180d': price * 5, full: Math.round(price * 1.25) }
    }
  })
}

export const findSlot = (world: World, now: Date, agent: Agent, type: string, objectId: string): Slot | undefined =>
  slotTypes(agent.country).includes(type)
    ? slotsOf(world, now, agent, type).find(({ object }) => object.objectId === objectId)
    : undefined

/**
 * Returns the project's year of completion. For a new launch, returns that of the next phase, which is still under
 * construction.
 */
const completionOf = ({ id, completionYear }: Project, type: string, today: string) =>
  type.startsWith('NEW_LAUNCH') ? Number(today.slice(0, 4)) + 1 + (id % 3) : completionYear

/** Converts a slot to the service's format. Days are in local time. */
export function slotRecord(world: World, agent: Agent, slot: Slot) {
  const { object, type, today, own, free, opens, available, prices, isExtensible } = slot
  const date = (time: number) => localTime(time, agent.country).slice(0, 10)
  const random = randomFrom(`figures ${type} ${object.objectId}`)
  const { watched } = slotRecords(world)
  return {
    objectId: object.objectId,
    objectName: object.name,
    faName: object.name,
    faTypeLabel: labels[type] ?? 'Featured agent',
    fullDisplayType: object.project?.typeName.en ?? labels[type] ?? null,
    imageUrl: object.project ? world.picture('building', object.project.id) : null,
    regionName: object.project ? (world.placesAbove(object.project.placeId).at(-1)?.name.en ?? null) : null,
    creditCharge: prices,
    noOfAvailableSlots: free,
    availableDate: date(available),
    slotOpeningDate: opens === undefined ? null : date(opens),
    bookings: own.map(({ id, start, end, credits }) => {
      // Use separate random numbers, so that a booking doesn't change the slot's other figures.
      const bookingRandom = randomFrom(`booking ${id}`)
      const daysRun = Math.max(0, Math.round((Math.min(today, end) - start) / day))
      return {
        id,
        startDate: date(start),
        endDate: date(end),
        credits,
        impressions: bookingRandom.between(40, 130) * daysRun,
        clicks: bookingRandom.between(1, 6) * daysRun
      }
    }),
    isExtensible,
    hasNotificationEnabled: watched.has(`${agent.id} ${type} ${object.objectId}`),
    noOfActiveAgents: random.between(3, 90),
    noOfActiveListings: random.between(5, 400),
    noOfSearches: random.between(100, 9000),
    ...(object.project && { completionYear: completionOf(object.project, type, date(today)) }),
    ...(object.station && {
      transitId: object.station.id,
      transitName: object.name,
      transitColors: object.station.colors
    })
  }
}

const labels: Record<string, string> = {
  CONDO: 'Condominium',
  HDB: 'HDB estate',
  COMM: 'Commercial building',
  TRANSIT: 'MRT station',
  OTHER: 'Speciality',
  CDFA: 'District',
  NEW_LAUNCH_CONDO: 'New launch',
  NEW_LAUNCH_COMM: 'New launch'
}

import type { Context } from 'hono'
import type { Agent } from '../data/types'
import { slotTypes } from '../featured-agents/objects'
import { findSlot, type Priority, type Slot, slotRecord, slotRecords, slotsOf } from '../featured-agents/slots'
import { ownListing } from '../listings/posting'
import { fromLocalTime, localTime } from '../localTime'
import { queryList } from '../queries'
import { errorResponse, listingNotFound, type SignedInEnv, service } from '../service'

type Request = Context<SignedInEnv>

const day = 86_400_000
const notOpenYet = 10008

export const featuredAgents = service()

/** Returns slots by type, in the service's format. Slots of new launches are nested one level deeper. */
function slotsResponse(c: Request, slots: Slot[]) {
  const { world, agent } = c.var
  const result: Record<string, { data: unknown }> = {}
  const groups: Record<string, { data: unknown[] }> = {}
  for (const type of new Set(slots.map(slot => slot.type))) {
    const data = slots.filter(slot => slot.type === type).map(slot => slotRecord(world, agent, slot))
    if (type.startsWith('NEW_LAUNCH_')) groups[type.slice('NEW_LAUNCH_'.length)] = { data }
    else result[type] = { data }
  }
  if (Object.keys(groups).length > 0) result.NEW_LAUNCH = { data: groups }
  return c.json({ status: 0, result })
}

featuredAgents.get('/v2/propertySpecialist/searchPropertySpecialistSlot', c => {
  const { world, agent, clock } = c.var
  const requestedType = c.req.query('featuredAgentType') || 'CONDO'
  const types = slotTypes(agent.country).filter(type => type === requestedType || type.startsWith(`${requestedType}_`))
  const ids = queryList(c, 'objectIds')
  const isRequested = ({ object }: Slot) =>
    ids.length === 0 || ids.includes(object.objectId) || ids.includes(object.station?.id ?? '')
  return slotsResponse(
    c,
    types.flatMap(type => slotsOf(world, clock.date(), agent, type).filter(isRequested).slice(0, 30))
  )
})

featuredAgents.get('/v2/propertySpecialist/searchPropertySpecialistBooking', c => {
  const { world, agent, clock } = c.var
  const slots = slotTypes(agent.country).flatMap(type => slotsOf(world, clock.date(), agent, type))
  return slotsResponse(
    c,
    slots.filter(({ own }) => own.length > 0)
  )
})

const identifiers = ['propertyId', 'districtCode', 'areaCode', 'typeCode', 'faEntityId']

featuredAgents.post('/v2/propertySpecialist/:action{bookSlot|reserveBooking|extendBooking}', async c => {
  const { world, agent, clock } = c.var
  const { agentId, type, noOfDays, expectedCredits, startDate, ...rest } = await c.req.json()
  if (String(agentId) !== String(agent.id)) return errorResponse(c, 403, 'FORBIDDEN', 'This is another agent')
  const objectId = identifiers.map(name => rest[name]).find(Boolean)
  const slot = findSlot(world, clock.date(), agent, String(type), String(objectId))
  const price = slot?.prices[`${noOfDays}d`]
  const rejectBooking = (code: number, values: object = {}) => c.json({ status: 1, result: { code, values } })

  if (!slot || price === undefined || !/^\d{4}-\d\d-\d\d$/.test(startDate)) return rejectBooking(10001)
  if (price !== Number(expectedCredits)) return rejectBooking(4005)
  const start = fromLocalTime(startDate, agent.country)
  const action = c.req.param('action')
  if (action === 'extendBooking') {
    if (!slot.isExtensible) return rejectBooking(10007)
  } else {
    if ((slot.opens !== undefined) !== (action === 'reserveBooking')) {
      return rejectBooking(notOpenYet, { openingDate: [dateOf(slot.opens ?? slot.available, agent)] })
    }
    if (slot.free === 0 || start < slot.available || slot.own.length > 0) return rejectBooking(10011)
  }
  if (agent.credits.primeCredit < price) return rejectBooking(10002)

  agent.credits.primeCredit -= price
  const { bookings } = slotRecords(world)
  const first = action === 'extendBooking' ? slot.running!.end + day : Math.max(start, slot.opens ?? 0)
  const booking = { id: 9000 + bookings.length, agentId: agent.id, type, objectId: slot.object.objectId }
  bookings.push({ ...booking, start: first, end: first + (noOfDays - 1) * day, credits: price })
  return c.json({ status: 0, result: { bookingId: booking.id } })
})

featuredAgents.get('/v2/getFeaturedAgentMenus', c => {
  const codes: Record<string, string[]> = { CONDO: ['N'], HDB: ['H'], OTHER: ['L'], COMM: ['C'] }
  const types = slotTypes(c.var.agent.country)
  const menus = Object.entries(codes).filter(([code]) => types.includes(code))
  const result = menus.map(([code, groups]) => ({
    featuredAgentType: { code, groupCodes: Object.fromEntries(groups.map(group => [group, true])) }
  }))
  return c.json({ result })
})

featuredAgents.get('/v2/getSpecialistPrioritizedListing', c => {
  const { world, agent } = c.var
  const { objectId } = c.req.query()
  const result = slotRecords(world)
    .priorities.filter(each => each.agentId === agent.id && each.objectId === objectId)
    .map(({ type, listingId, listingType }) => ({ typeCode: type, listingId, listingTypeCode: listingType }))
  return c.json({ result })
})

featuredAgents.post('/v2/postSpecialistPrioritizedListing', async c => {
  const { world, agent } = c.var
  const { listingId, typeCode: type, objectId } = await c.req.json()
  const listing = ownListing(world, agent, listingId)
  if (!listing) return listingNotFound(c)
  const records = slotRecords(world)
  const priority: Priority = {
    agentId: agent.id,
    type,
    objectId: String(objectId),
    listingId,
    listingType: listing.type
  }
  const isReplaced = (each: Priority) =>
    (['agentId', 'type', 'objectId', 'listingType'] as const).every(name => each[name] === priority[name])
  records.priorities = [...records.priorities.filter(each => !isReplaced(each)), priority]
  return c.json({ status: 0 })
})

const dateOf = (time: number, { country }: Agent) => localTime(time, country).slice(0, 10)

import type { AutoRepostSchedule } from '@service/bff/ManagedListing'
import { maxZephraProPerProject } from '../listings/charges'
import { merge } from '../listings/merge'
import { localTime } from '../localTime'
import type { SampleSource } from './SampleSource'
import type { Agent, Listing, Project } from './types'

const day = 86_400_000

/** Changes the listings of agents with many listings, so that there is an example of every state. */
export function addStates({ now, country }: SampleSource, agent: Agent, listings: Listing[]) {
  if (agent.brand !== 'kvo' || listings.length < 50) return
  const timeIn = (days: number) => new Date(now + days * day).toISOString()
  const local = (days: number) => localTime(now + days * day, country)
  const product = (code: string, from: number, isAuto = false): Listing['products'][number] => {
    return { code, starts: timeIn(from), ends: timeIn(from + 7), isAuto }
  }
  const schedule = (id: number, more: Partial<AutoRepostSchedule> = {}): AutoRepostSchedule => ({
    id,
    statusCode: 'ACTIVE',
    creditsUsed: 4,
    startDate: local(-6),
    endDate: local(22),
    schedules: [{ days: [1, 4], times: ['09:30', '18:00'] }],
    ...more
  })
  const withVerification = (status: string, days?: number) => ({
    verification: { status, expires: days === undefined ? undefined : timeIn(days) }
  })
  const states: Partial<Listing>[] = [
    { autoRepost: schedule(6001), ...withVerification('approved', 80) },
    {
      autoRepost: schedule(6002, { statusCode: 'SCHEDULED', creditsUsed: 0, startDate: local(3) }),
      ...withVerification('expired', -3)
    },
    {
      autoRepost: schedule(6003, { statusCode: 'PAUSED', pauseInfo: { text: 'Paused: not enough credits' } }),
      ...withVerification('removed')
    },
    {
      autoRepost: schedule(6004, { schedules: [], recurring: 14, endDate: local(50) }),
      ...withVerification('renew', 20)
    },
    {
      prompt: { type: 'NLA_WARNING_PROMPT', source: 'ORGANIC', endDate: timeIn(5) },
      ...withVerification('extension_rejected', 4)
    },
    { prompt: { type: 'NLA_CONFIRMED_PROMPT', source: 'INTERNAL', endDate: timeIn(2) } },
    { prompt: { type: 'IN_OFFER_PROMPT', endDate: timeIn(12) }, ...withVerification('verified', 10) },
    { products: [product('boost-v2', -5, true), product('ranked-spotlight', -12)] },
    { products: [product('zephra', -5)] },
    { ...withVerification('verified', 60), aiVideo: 'tour.mp4' },
    { ...withVerification('pending'), aiVideo: 'gone.mp4' },
    withVerification('rejected'),
    ...(country === 'my' ? [{ isMisplaced: true } as const] : [])
  ]
  // Leave the first active listings as they are, for tests that need a plain listing.
  const active = listings.filter(({ status }) => status === 'ACT').slice(18)
  for (const [index, state] of states.entries()) Object.assign(active[index]!, state)

  const emptyDraft = listings.findLast(({ status }) => status === 'DRAFT')!
  Object.assign(emptyDraft, { media: [], qualityScore: 35 })
  const suspended = active.at(-1)!.media[0]!
  Object.assign(suspended, {
    status: 'SUSP',
    suspension: { reason: 'media_suspension_watermark', moderatedAt: timeIn(-1) }
  })

  if (country === 'sg') fillZephraProPlaces(listings, product('zephra-pro', -2))
}

/** For agents with many listings, marks a room for rent and an office as created with the older listing editor. */
export function addOlderListings(projects: Project[], listings: Listing[]) {
  if (listings.length < 50) return
  const groupOf = ({ projectId }: Listing) => projects.find(({ id }) => id === projectId)!.group
  const active = listings.filter(({ status, autoRepost }) => status === 'ACT' && !autoRepost)
  const room = active.findLast(each => each.type === 'RENT' && groupOf(each) === 'N')
  const office = active.findLast(each => groupOf(each) === 'C')
  for (const listing of [room, office]) if (listing) listing.version = 1
  if (room) room.details = merge(room.details ?? {}, { unitDetails: { rentalType: 'ROOM' } })
}

/** Books all Zephra Pro slots of a project, so that none is left for the agent's next listing in the project. */
function fillZephraProPlaces(listings: Listing[], product: Listing['products'][number]) {
  const plainIn = (wantedId: number) =>
    listings.filter(({ projectId, status, autoRepost }) => projectId === wantedId && status === 'ACT' && !autoRepost)
  const crowded = listings.map(({ projectId }) => plainIn(projectId)).find(own => own.length > maxZephraProPerProject)
  for (const listing of crowded?.slice(0, maxZephraProPerProject) ?? []) listing.products = [product]
}

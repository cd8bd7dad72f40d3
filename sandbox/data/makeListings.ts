import type { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { type Random, randomFrom } from './random'
import type { PictureKind, SampleSource } from './SampleSource'
import { sampleAnswers } from './sampleAnswers'
import type { CountryTables } from './tables/CountryTables'
import type { Agent, Listing, LocalText, Media, Project, UnitType } from './types'

const day = 24 * 3600 * 1000

/** Statuses that an agent's listings get in rotation. Most are active. */
const statuses: ListingStatus[] = [
  'ACT',
  'ACT',
  'ACT',
  'DRAFT',
  'ACT',
  'ACT',
  'EXP',
  'ACT',
  'ACT',
  'COMP',
  'ACT',
  'SUSP',
  'ACT',
  'DEL'
]

const photos: [caption: string, thai: string, kind: PictureKind][] = [
  ['Exterior', 'ภายนอก', 'building'],
  ['Living room', 'ห้องนั่งเล่น', 'room'],
  ['Master bedroom', 'ห้องนอนใหญ่', 'bedroom'],
  ['Kitchen', 'ห้องครัว', 'kitchen'],
  ['Second bedroom', 'ห้องนอนที่สอง', 'bedroom'],
  ['Family area', 'มุมครอบครัว', 'room'],
  ['Surroundings', 'บริเวณโดยรอบ', 'building'],
  ['Dry kitchen', 'ครัวแห้ง', 'kitchen'],
  ['Guest room', 'ห้องนอนแขก', 'bedroom']
]
const plan: (typeof photos)[number] = ['Floor plan', 'แปลนห้อง', 'plan']

export function makeListings(
  { tables, now, picture }: SampleSource,
  agent: Agent,
  projects: Project[],
  firstId: number,
  count: number
): Listing[] {
  const random = randomFrom(`listings of ${agent.username}`)
  return Array.from({ length: count }, (_, index) => {
    const id = firstId + index
    const project = random.pick(projects)
    const unit = random.pick(project.unitTypes)
    const type = random.next() < 0.62 ? 'SALE' : 'RENT'
    const status = statuses[index % statuses.length]!
    const floor = random.between(1, project.floors)
    const ago = (low: number, high: number) => new Date(now - random.between(low * 24, high * 24) * 3600_000)
    const posted = status === 'EXP' ? ago(31, 60) : ago(1, 26)
    const firstPosted = new Date(posted.getTime() - random.between(0, 60) * day)
    const isPosted = status !== 'DRAFT'
    const impressions = isPosted ? random.between(400, 9000) : 0
    const views = Math.round(impressions * (0.04 + random.next() * 0.06))
    return {
      id,
      version: random.between(1, 6),
      agentId: agent.id,
      country: agent.country,
      brand: agent.brand,
      status,
      ...(agent.otherBrandId &&
        index % 3 === 0 && {
          otherBrand: { brand: agent.brand === 'kvo' ? 'sbo' : 'kvo', status: isPosted ? 'ACT' : 'DRAFT' } as const
        }),
      type,
      projectId: project.id,
      placeId: project.placeId,
      latitude: project.latitude,
      longitude: project.longitude,
      title: project.name,
      description: descriptionOf(project, unit, type),
      price: priceOf(project, unit.area, type, floor, tables),
      bedrooms: unit.bedrooms,
      bathrooms: unit.bathrooms,
      floorArea: unit.area,
      ...(project.group === 'L' && { landArea: Math.round(unit.area * (0.6 + random.next() * 0.5)) }),
      ...(project.group !== 'L' && { floor, unit: String(random.between(1, 18)).padStart(2, '0') }),
      block: project.streetNumber,
      furnishing: random.pick(['UNFUR', 'PART', 'FULL'] as const),
      details: sampleAnswers(project, type),
      media: makeMedia(id, project, random, status, picture),
      created: new Date(firstPosted.getTime() - random.between(0, 5) * day).toISOString(),
      ...(isPosted && {
        firstPosted: firstPosted.toISOString(),
        lastPosted: posted.toISOString(),
        expires: new Date(posted.getTime() + 30 * day).toISOString()
      }),
      products: status === 'ACT' && index % 4 === 1 ? [runningProduct(random, now)] : [],
      statistics: { impressions, views },
      qualityScore: random.between(52, 100)
    }
  })
}

/** Returns a price that fits the place, the size and the floor. */
export function priceOf(
  project: Project,
  area: number,
  type: Listing['type'],
  floor: number,
  tables: CountryTables
): number {
  const height = 1 + (floor / project.floors - 0.5) * 0.08
  const price = project.unitPrice * area * height
  if (type === 'SALE') return Math.round(price / tables.priceStep) * tables.priceStep
  const step = tables.priceStep / 20
  return Math.round((price * tables.rentalYield) / 12 / step) * step
}

function makeMedia(
  listingId: number,
  project: Project,
  random: Random,
  status: ListingStatus,
  picture: SampleSource['picture']
): Media[] {
  const count = status === 'DRAFT' ? random.between(0, 4) : random.between(5, 9)
  return Array.from({ length: count + 1 }, (_, index) => {
    const isPlan = index === count
    const [english, thai, kind] = isPlan ? plan : photos[index]!
    const id = listingId * 20 + index
    const url = picture(kind === 'building' && project.group === 'L' ? 'house' : kind, id)
    return {
      id,
      kind: isPlan ? 'floorPlan' : 'photo',
      caption: project.country === 'th' ? thai : english,
      status: 'ACT',
      url,
      thumbnailUrl: url
    }
  })
}

function runningProduct(random: Random, now: number): Listing['products'][number] {
  const starts = now - random.between(1, 5) * day
  return {
    code: random.pick(['spotlight', 'boost-v2', 'ranked-spotlight', 'zephra']),
    starts: new Date(starts).toISOString(),
    ends: new Date(starts + 7 * day).toISOString()
  }
}

function descriptionOf(project: Project, unit: UnitType, type: Listing['type']): LocalText {
  const size = project.country === 'th' ? 'sqm' : 'sqft'
  const rooms = unit.bedrooms > 0 ? `${unit.bedrooms} bedroom${unit.bedrooms > 1 ? 's' : ''}` : unit.name.toLowerCase()
  const offer = type === 'SALE' ? 'for sale' : 'for rent'
  const en =
    `Well-kept ${project.typeName.en.toLowerCase()} ${offer} at ${project.name.en}: ${rooms}, ${unit.area} ${size}, ` +
    `bright and quiet. Completed in ${project.completionYear}. Call to arrange a viewing.`
  if (project.country !== 'th') return { en }
  const thai = unit.bedrooms > 0 ? `${unit.bedrooms} ห้องนอน ` : unit.name === 'Studio' ? 'ห้องสตูดิโอ ' : ''
  return {
    en,
    th:
      `${type === 'SALE' ? 'ขาย' : 'ให้เช่า'}${project.typeName.th} ${project.name.th} ${thai}${unit.area} ตร.ม. สภาพดี พร้อมอยู่ ` +
      'บรรยากาศเงียบสงบ เดินทางสะดวก ใกล้ร้านค้าและโรงเรียน สนใจนัดชมได้ทุกวัน'
  }
}

import type { RentalTransaction, SalesTransaction } from '@kvo/features/unit-insights/data/records'
import { createPerWorld } from '../createPerWorld'
import { type Home, homes } from '../data/homes'
import { median, type Transaction, transactions } from '../data/transactions'
import type { Project } from '../data/types'
import type { World } from '../data/World'
import { estateCode } from '../listings/references'

/** A transaction in Singapore, with all fields that responses contain or filters use. */
export interface TransactionRecord extends SalesTransaction, Omit<RentalTransaction, keyof SalesTransaction> {
  type: Transaction['type']
  address: string
  propertyTypeCode: string
  propertyTypeLiteral: string
  hdbEstateCode?: string
}

type Filter = Partial<Record<'eq' | 'contains' | 'gte' | 'lte', string | number | null> & { in: string[] }>
export type Filters = Record<string, Filter | null>

const enumOf = (name: string) => name.toUpperCase().replace(/[\s-]/g, '_')

/** Returns the fields that are the same for all homes of a project. */
function projectFields(world: World, project: Project) {
  const { id, group, typeCode, typeName, placeId, completionYear, latitude, longitude } = project
  const above = world.placesAbove(placeId)
  const estate = above.find(({ level }) => level === 'estate')
  const region = above.find(({ level }) => level === 'region')
  const district = above.find(({ level }) => level === 'district')
  const isFreehold = project.tenure === 'FREEHOLD'
  return {
    propertyIdOssel: String(id),
    projectName: project.name.en,
    hdbEstateName: estate?.name.en,
    hdbEstateCode: estate && estateCode(world, estate),
    streetName: project.street,
    tenureType: isFreehold ? 'Freehold' : '99-year leasehold',
    tenureYears: isFreehold ? undefined : 99,
    completionYear,
    propertyGroupType: group,
    propertyTypeCode: typeCode,
    propertyTypeLiteral: typeName.en,
    propertyTypeEnum: enumOf(typeName.en),
    districtCode: district?.id,
    planningRegion: region?.name.en,
    planningArea: (estate ?? district)?.name.en,
    latitude,
    longitude
  }
}

function unitFields({ block, floor, stack, storeyRange, flatType }: Home) {
  const isPublic = flatType !== undefined
  return {
    buildingNumber: block,
    storey: storeyRange,
    // For public housing, registers only contain the floor range.
    floor: isPublic || floor === undefined ? undefined : String(floor).padStart(2, '0'),
    stack: isPublic ? undefined : stack,
    flatTypeName: flatType
  }
}

/** All sales and lettings in Singapore, newest first. */
export const transactionRecords = createPerWorld((world): TransactionRecord[] => {
  const fieldsByProject = new Map<number, ReturnType<typeof projectFields>>()
  const today = new Date(world.started).toISOString().slice(0, 10)
  return transactions(world).flatMap(({ country, projectId, home, type, date, price, ...periods }) => {
    const project = world.projects.get(projectId)!
    if (country !== 'sg' || project.group === 'C') return []
    const own = fieldsByProject.get(projectId) ?? projectFields(world, project)
    fieldsByProject.set(projectId, own)
    const { area, bedrooms, bathrooms, block } = home
    const ssdMopDate = periods.stampDutyUntil ?? periods.minimumOccupationUntil
    const band = area && Math.floor(area / 100) * 100
    const psf = area && Math.round((price / area) * 100) / 100
    return [
      {
        ...own,
        ...unitFields(home),
        type,
        contractDate: date,
        transactedPrice: price,
        areaSqft: area,
        bedrooms,
        bathrooms,
        address: `${block} ${project.street}`,
        ...(type === 'RENT'
          ? { psfMin: psf, areaSqftMin: band, areaSqftMax: band && band + 100 }
          : {
              psf,
              ssdMopDate,
              ssdStatus: ssdMopDate && ssdMopDate > today ? 'ONGOING' : 'COMPLETE',
              saleType: Number(date.slice(0, 4)) <= project.completionYear ? 'NEW_SALE' : 'RESALE'
            })
      }
    ]
  })
})

function matchesFilter(value: unknown, filter: Filter): boolean {
  const { eq, contains, gte, lte } = filter
  const text = String(value ?? '').toLowerCase()
  // Compare as strings, because counts may be sent as numbers or as strings.
  if (eq != null && text !== String(eq).toLowerCase()) return false
  if (contains != null && !text.includes(String(contains).toLowerCase())) return false
  if (filter.in && !filter.in.some(each => each.toLowerCase() === text)) return false
  if (gte == null && lte == null) return true
  const isWithin = (gte == null || (value as typeof gte) >= gte) && (lte == null || (value as typeof lte) <= lte)
  return value !== undefined && isWithin
}

const supportedFilters = new Set(
  `storey flatTypeName projectName buildingNumber floor stack propertyIdOssel bedrooms bathrooms address districtCode
  contractDate propertyTypeCode propertyTypeLiteral areaSqft propertyTypeEnum completionYear tenureType
  hdbEstateCode`.split(/\s+/)
)

export function findRecords(world: World, type: Transaction['type'], filters: Filters): TransactionRecord[] {
  const entries = Object.entries(filters)
  const unknown = entries.find(([name]) => !supportedFilters.has(name))
  if (unknown) throw new Error(`Unknown filter "${unknown[0]}"`)
  return transactionRecords(world).filter(
    record =>
      record.type === type &&
      entries.every(([name, filter]) => matchesFilter(record[name as keyof TransactionRecord], filter ?? {}))
  )
}

/** Returns the homes of a project, from which agents select one. Public flats are grouped by type and floor range. */
export function projectHomes(world: World, projectId: string) {
  const found = new Map<string, { block: string; areaSqft?: number; bedrooms: number; bathrooms: number }>()
  for (const home of homes(world).get(Number(projectId)) ?? []) {
    const { buildingNumber, ...place } = unitFields(home)
    const key = [buildingNumber, ...Object.values(place)].join()
    const { area: areaSqft, bedrooms, bathrooms, block } = home
    // If several homes look the same to agents, only list the first one.
    if (!found.has(key)) found.set(key, { block, ...place, areaSqft, bedrooms, bathrooms })
  }
  return [...found.values()]
}

const monthsOf: Record<string, number> = {
  LAST_1_YEAR: 12,
  LAST_3_YEAR: 36,
  LAST_5_YEAR: 60,
  LAST_TRANSACTED_1_YEAR: 12
}

/** Returns medians and counts of the transactions, for the whole period and for each month. */
export function aggregate(now: Date, found: TransactionRecord[], period: string) {
  const [last] = found
  const months = monthsOf[period] ?? 60
  const end = period === 'LAST_TRANSACTED_1_YEAR' && last?.contractDate ? new Date(last.contractDate) : now
  const trend = Array.from({ length: months }, (_, index) => {
    const month = new Date(Date.UTC(end.getUTCFullYear(), end.getUTCMonth() - months + 1 + index))
    return { month: month.getUTCMonth() + 1, year: month.getUTCFullYear(), key: month.toISOString().slice(0, 7) }
  })
  const inPeriod = found.filter(({ contractDate = '' }) => contractDate >= trend[0]!.key)
  const medians = (own: TransactionRecord[]) => {
    const middle = (values: (number | undefined)[]) => {
      const present = values.filter(value => value !== undefined)
      // Calculate in cents, because `median` rounds to whole numbers, which is too coarse for rents per square foot.
      return { median: present.length > 0 ? median(present.map(value => Math.round(value * 100))) / 100 : null }
    }
    return {
      transactedPrice: middle(own.map(({ transactedPrice }) => transactedPrice)),
      psf: middle(own.map(({ psf, psfMin }) => psf ?? psfMin)),
      transactionCount: own.length
    }
  }
  return {
    lastTransactedPrice: last?.transactedPrice,
    lastTransactedDate: last?.contractDate,
    ...medians(inPeriod),
    trend: {
      monthlyTrend: trend.map(({ month, year, key }) => ({
        month,
        year,
        ...medians(inPeriod.filter(({ contractDate }) => contractDate?.startsWith(key)))
      }))
    }
  }
}

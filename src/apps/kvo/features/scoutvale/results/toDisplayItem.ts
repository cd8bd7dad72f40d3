import { readDate } from '@core/dates/readDate'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { toTitleCase } from '../../../base/formats/strings'
import { logFailure } from '../../../base/logging/logFailure'
import type { ProspectRecord } from '../ProspectRecord'
import { PropertyType } from '../ScoutvaleStore'
import { calculateTimeLeft } from './calculateTimeLeft'

/**
 * Kinds of badges. Owners rarely sell during the minimum occupation period (MOP) of HDB flats, or while a seller's
 * stamp duty (SSD) applies.
 */
type BadgeKind = 'MOP' | 'SSD'

interface Money {
  amount?: number
  currency: string
}

/** Content of a prospect's card. */
export interface DisplayItem {
  id: string
  title: string
  subtitle: string
  bedrooms?: number | null
  bathrooms?: number | null
  floorArea?: number
  floorAreaUnit: string
  leaseType: string
  estimatedGains: { percentage?: number; absoluteValue?: number; currency: string; isPositive: boolean }
  currentValue: Money
  lastSold: Money & { year?: number }
  badge?: { text: string; type: BadgeKind }
  projectName: string
  floorNumber: string
  unitNumber: string
  buildingNumber: string
}

interface ItemContext {
  /** Position in the results. Part of the ID, because a home may appear twice if the list changes between pages. */
  index: number
  /** Property type selected in the filters. */
  propertyType: string
  currency: string
  formatMessage: FormatMessage
}

/** Converts a record to the content of its card. For an invalid record, the card shows an error. */
export function toDisplayItem(record: ProspectRecord | null, context: ItemContext): DisplayItem {
  try {
    if (record) return itemOf(record, context)
  } catch (error) {
    logFailure('Error while reading a prospect', error)
  }
  return unreadableItem(record, context)
}

function unreadableItem(record: ProspectRecord | null, { index, currency, formatMessage }: ItemContext): DisplayItem {
  return {
    id: `${record?.id ?? 'none'}-${index}-error`,
    title: formatMessage({ id: 'scoutvale.prospect.error' }),
    subtitle: formatMessage({ id: 'scoutvale.prospect.unavailable' }),
    bathrooms: null,
    floorAreaUnit: 'sqft',
    leaseType: formatMessage({ id: 'scoutvale.prospect.unknown' }),
    estimatedGains: { currency, isPositive: false },
    currentValue: { currency },
    lastSold: { currency },
    projectName: '',
    floorNumber: '',
    unitNumber: '',
    buildingNumber: ''
  }
}

function itemOf(record: ProspectRecord, context: ItemContext): DisplayItem {
  const { index, currency, formatMessage } = context
  const { estimatedGainsValue, lastTransactionDate } = record
  return {
    id: `${record.id}-${index}`,
    ...namesOf(record, context),
    bedrooms: record.bedrooms,
    bathrooms: record.bathrooms,
    floorArea: record.areaSqft,
    floorAreaUnit: 'sqft',
    leaseType: formatMessage({
      id: record.leaseType === 'L' ? 'scoutvale.prospect.leasehold' : 'scoutvale.prospect.freehold'
    }),
    estimatedGains: {
      percentage: record.estimatedGainsPercent,
      absoluteValue: estimatedGainsValue,
      currency,
      isPositive: estimatedGainsValue > 0
    },
    currentValue: { amount: record.estimatedValue, currency },
    lastSold: { year: readDate(lastTransactionDate)?.year(), amount: record.lastTransactionPrice, currency },
    badge: badgeOf(record, formatMessage),
    projectName: record.projectName ?? '',
    floorNumber: record.floorNumber ?? '',
    unitNumber: record.unitNumber ?? '',
    buildingNumber: record.buildingNumber ?? ''
  }
}

function namesOf(record: ProspectRecord, { propertyType, formatMessage }: ItemContext) {
  const { projectName, unstructuredAddress, buildingNumber, floorNumber, unitNumber } = record
  const address = toTitleCase(unstructuredAddress)
  // Landed houses without a project only have an address. Check the type of each home, because the filters may be for
  // another type.
  const isHouse = !projectName && record.propertySubtype === PropertyType.Landed
  if (isHouse || propertyType === toTitleCase(PropertyType.Landed))
    return { title: address || projectName || '', subtitle: '' }
  // Without a project, the title is the address, which includes the block.
  const title = projectName || address
  const floor = floorNumber && formatMessage({ id: 'scoutvale.prospect.floor' }, { floor: floorNumber })
  if (propertyType === PropertyType.Hdb) return { title, subtitle: floor ?? '' }
  const block =
    projectName && buildingNumber && formatMessage({ id: 'scoutvale.prospect.block' }, { block: buildingNumber })
  const unit = floorNumber && unitNumber ? `#${floorNumber}-${unitNumber}` : floor
  return { title, subtitle: [block, unit].filter(Boolean).join(', ') }
}

/** Returns the badge for the home's own type, not for the one in the filters. */
function badgeOf({ propertySubtype, ssdMopDate }: ProspectRecord, formatMessage: FormatMessage) {
  const type: BadgeKind = propertySubtype === PropertyType.Hdb ? 'MOP' : 'SSD'
  const timeLeft = calculateTimeLeft(ssdMopDate)
  const text = timeLeft
    ? `${type} ${timeLeft}`
    : formatMessage({ id: 'scoutvale.prospect.completed' }, { period: type })
  return { text, type }
}

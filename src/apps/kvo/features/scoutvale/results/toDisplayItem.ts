import { readDate } from '@core/dates/readDate'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { toTitleCase } from '../../../base/formats/strings'
import { logFailure } from '../../../base/logging/logFailure'
import type { ProspectRecord } from '../ProspectRecord'
import { PropertyType } from '../ScoutvaleStore'
import { calculateTimeLeft } from './calculateTimeLeft'

/** The period after a purchase in which owners seldom sell: of occupation for public homes, of stamp duty for others. */
type BadgeKind = 'MOP' | 'SSD'

interface Money {
  /** Missing when nobody knows it. */
  amount?: number
  currency: string
}

/** What the card of a prospect shows. */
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

interface Surroundings {
  /** Where it stands among all that were found: a home may come twice when the list has moved between two pages. */
  index: number
  /** That of the filters. */
  propertyType: string
  currency: string
  formatMessage: FormatMessage
}

/** A record that cannot be read keeps its place in the list, and spoils no other. */
export function toDisplayItem(record: ProspectRecord | null, surroundings: Surroundings): DisplayItem {
  try {
    if (record) return itemOf(record, surroundings)
  } catch (error) {
    logFailure('Error while reading a prospect', error)
  }
  return unreadableItem(record, surroundings)
}

function unreadableItem(record: ProspectRecord | null, { index, currency, formatMessage }: Surroundings): DisplayItem {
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

function itemOf(record: ProspectRecord, surroundings: Surroundings): DisplayItem {
  const { index, currency, formatMessage } = surroundings
  const { estimatedGainsValue, lastTransactionDate } = record
  return {
    id: `${record.id}-${index}`,
    ...namesOf(record, surroundings),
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

function namesOf(record: ProspectRecord, { propertyType, formatMessage }: Surroundings) {
  const { projectName, unstructuredAddress, buildingNumber, floorNumber, unitNumber } = record
  const address = toTitleCase(unstructuredAddress)
  // A house that belongs to no project has only its address, whatever was searched for.
  const isHouse = !projectName && record.propertySubtype === PropertyType.Landed
  if (isHouse || propertyType === toTitleCase(PropertyType.Landed))
    return { title: address || projectName || '', subtitle: '' }
  // What belongs to no project has only its address, which names the block.
  const title = projectName || address
  const floor = floorNumber && formatMessage({ id: 'scoutvale.prospect.floor' }, { floor: floorNumber })
  if (propertyType === PropertyType.Hdb) return { title, subtitle: floor ?? '' }
  const block =
    projectName && buildingNumber && formatMessage({ id: 'scoutvale.prospect.block' }, { block: buildingNumber })
  const unit = floorNumber && unitNumber ? `#${floorNumber}-${unitNumber}` : floor
  return { title, subtitle: [block, unit].filter(Boolean).join(', ') }
}

/** It follows the home itself, not what was searched for. */
function badgeOf({ propertySubtype, ssdMopDate }: ProspectRecord, formatMessage: FormatMessage) {
  const type: BadgeKind = propertySubtype === PropertyType.Hdb ? 'MOP' : 'SSD'
  const timeLeft = calculateTimeLeft(ssdMopDate)
  const text = timeLeft
    ? `${type} ${timeLeft}`
    : formatMessage({ id: 'scoutvale.prospect.completed' }, { period: type })
  return { text, type }
}

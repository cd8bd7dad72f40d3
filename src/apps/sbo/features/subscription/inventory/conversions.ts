import { openExternally } from '@platform/links/outsideLinks'
import { EarlyUpgradeHelper } from '../../../base/quotes/EarlyUpgradeHelper'
import type { ConversionRecord, PackageCredits } from '../../../stores/credits/Inventory'
import { getSectionTitle } from './getSectionTitle'

type Records = readonly ConversionRecord[]

interface ConversionRow {
  text: string
  listing: number
  adcredit: number
  feature: number
  isExpired: boolean
}

/** Featured and listing credits that were converted to ad credits. */
export interface ConversionSnapshot {
  total: { listing: number; adcredit: number; feature: number }
  sections: { title: string; rows: ConversionRow[] }[]
}

/** Ad credits of both marketplaces that were converted to universal credits. */
export interface UniversalSnapshot {
  total: { adcredit: number; universal: number }
  sections: { brand: 'kvo' | 'sbo'; adcredit: number; universal: number; onTitleClick: () => void }[]
}

/** Adds up the credits of one type. With `fromType`, only counts credits that were converted from that type. */
const getTotalNumberFromConversion = (records: Records, type: string, fromType?: string): number =>
  records
    .filter(record => record.type === type && (!fromType || record.fromType === fromType))
    .reduce((sum, { statuses }) => sum + (statuses?.provisioned ?? 0), 0)

interface Part {
  record: ConversionRecord
  entry: PackageCredits
}

/** Groups the credits by expiry date and `summaryType`, such as "carried over". The latest date comes first. */
function groupsOf(records: Records): Part[][] {
  const groups = new Map<string, Part[]>()
  for (const record of records) {
    for (const entry of record.statusBreakdown?.provisioned ?? []) {
      if (!entry.expiryDate) continue
      const key = `${entry.expiryDate}_${entry.summaryType?.code ?? 0}`
      groups.set(key, [...(groups.get(key) ?? []), { record, entry }])
    }
  }
  return [...groups].sort(([one], [other]) => (one < other ? 1 : -1)).map(([, parts]) => parts)
}

function rowOf(parts: Part[], type: 'credit' | 'listing'): ConversionRow | undefined {
  const before = parts.find(({ record }) => record.type === type && !record.fromType)?.entry
  const after = parts.find(({ record }) => record.type === 'adcredit' && record.fromType === type)?.entry
  const named = before ?? after
  if (!named) return undefined
  const { expiryDate, summaryType, isCarryOver } = named
  const isExpired = EarlyUpgradeHelper.getIsPackageExpiryDateEnded(expiryDate)
  const originalTotal = before?.total ?? 0
  return {
    text: getSectionTitle({
      expiryDate,
      kind: 'allocated',
      summaryType,
      isCarryOver,
      hasEnded: isExpired,
      isByType: true
    }),
    listing: type === 'listing' ? originalTotal : 0,
    adcredit: after?.total ?? 0,
    feature: type === 'credit' ? originalTotal : 0,
    isExpired
  }
}

export function massageInventoryConversionData(records: Records): ConversionSnapshot {
  const groups = groupsOf(records)
  const sections = [
    { title: 'Featured Credit Conversion (1 FC = 6 AC)', rows: groups.flatMap(parts => rowOf(parts, 'credit') ?? []) },
    { title: 'Listing Credit Conversion (1 LC = 2 AC)', rows: groups.flatMap(parts => rowOf(parts, 'listing') ?? []) }
  ]
  return {
    total: {
      listing: getTotalNumberFromConversion(records, 'listing'),
      adcredit:
        getTotalNumberFromConversion(records, 'adcredit', 'credit') +
        getTotalNumberFromConversion(records, 'adcredit', 'listing'),
      feature: getTotalNumberFromConversion(records, 'credit')
    },
    sections: sections.filter(({ rows }) => rows.length > 0)
  }
}

/**
 * Returns the ad credits of both marketplaces that were converted to universal credits. `baseUrl` is the URL of the
 * agent portal, which has a page with more details.
 */
export function massageUniversalCreditConversionData(records: Records, baseUrl: string): UniversalSnapshot {
  const ofBrand = (brand: string) => records.filter(record => record.brand === brand)
  const onTitleClick = () => void openExternally(`${baseUrl}/convert-ad-credits`)
  const buildUniversalCreditSection = (brand: 'kvo' | 'sbo') => ({
    brand,
    adcredit: getTotalNumberFromConversion(ofBrand(brand), 'adcredit'),
    universal: getTotalNumberFromConversion(ofBrand(brand), 'universalcredit', 'adcredit'),
    onTitleClick
  })
  return {
    total: {
      adcredit: getTotalNumberFromConversion(ofBrand('sbo'), 'adcredit'),
      universal: getTotalNumberFromConversion(records, 'universalcredit', 'adcredit')
    },
    sections: [buildUniversalCreditSection('kvo'), buildUniversalCreditSection('sbo')]
  }
}

import { numberMedia } from '@core/network/numberMedia'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { isBusiness } from '../rules/propertyOf'
import type { ListingRecord } from './ListingRecord'
import { isRoom } from './listingType'
import { read, write } from './paths'

/** Where this editor kept answers by itself, before all editors had the same names for them. */
const renamed: Record<string, string> = {
  '$.lease.code': '$.leaseTermCode',
  '$.parkingFee': '$.propertyUnit.parkingFees',
  '$.price.maintenanceFee': '$.propertyUnit.maintenanceFee',
  '$.property.completionYear': '$.property.topYear',
  '$.propertyUnit.electricity.phase': '$.propertyUnit.electricityPhase',
  '$.propertyUnit.electricity.supply': '$.propertyUnit.electricitySupply',
  '$.propertyUnit.floorLevel': '$.propertyUnit.floorLevelCode',
  '$.propertyUnit.floorLoadingCapacity': '$.propertyUnit.floorLoading',
  '$.propertyUnit.lift.capacity': '$.propertyUnit.liftCapacity',
  '$.propertyUnit.lift.cargo': '$.propertyUnit.liftCargo',
  '$.propertyUnit.lift.totalPassenger': '$.propertyUnit.liftPassenger',
  '$.propertyUnit.parkingSpots': '$.propertyUnit.parkingSpaces',
  '$.propertyUnit.tenantEligibility': '$.propertyUnit.diversityFriendly',
  ...(COUNTRY === Countries.Sg && {
    '$.lister.email': '$.agent.alternativeEmail',
    '$.lister.licence': '$.agent.alternativeCeaRegistrationNo',
    '$.lister.name': '$.agent.alternativeAgent'
  })
}

const isMissing = (value: unknown): boolean =>
  Array.isArray(value) ? isMissing(value[0]?.value) : value === undefined || value === null || value === ''

/** The record as the fields know it. Former names are emptied with the next save, or they would bring back what is deleted. */
export function withCurrentNames(record: ListingRecord): ListingRecord {
  const names = {
    ...renamed,
    // These members hold something else for others.
    ...(isBusiness(record) && { '$.propertyUnit.condition': '$.propertyUnit.furnishingCode' }),
    ...(isRoom(record) && { '$.sizes.roomArea': '$.sizes.floorArea' })
  }
  for (const [former, path] of Object.entries(names)) {
    const value = read(record, former)
    if (isMissing(value)) continue
    if (isMissing(read(record, path))) write(record, path, value)
    write(record, former, null)
  }
  // The newer editors store codes alone.
  const { price, propertyUnit } = record
  if (typeof price?.type === 'string') price.type = { code: price.type }
  if (Array.isArray(propertyUnit?.features)) {
    propertyUnit.features = propertyUnit.features.map(each => (typeof each === 'string' ? { code: each } : each))
  }
  numberMedia(record.media)
  return record
}

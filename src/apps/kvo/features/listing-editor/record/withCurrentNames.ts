import { convertMediaIds } from '@core/network/convertMediaIds'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { isBusiness } from '../rules/propertyOf'
import type { ListingRecord } from './ListingRecord'
import { isRoom } from './listingType'
import { read, write } from './paths'

/** Maps old paths, which only this editor used, to the paths that all listing editors use now. */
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

/**
 * Moves answers from old paths to the current ones. The next save clears the old paths, so that they can't bring back
 * deleted answers.
 */
export function withCurrentNames(record: ListingRecord): ListingRecord {
  const names = {
    ...renamed,
    // Only rename these for commercial property and for rooms. In other listings, the old paths have a different
    // meaning.
    ...(isBusiness(record) && { '$.propertyUnit.condition': '$.propertyUnit.furnishingCode' }),
    ...(isRoom(record) && { '$.sizes.roomArea': '$.sizes.floorArea' })
  }
  for (const [former, path] of Object.entries(names)) {
    const value = read(record, former)
    if (isMissing(value)) continue
    if (isMissing(read(record, path))) write(record, path, value)
    write(record, former, null)
  }
  // Newer listing editors store plain codes. Convert them to objects with a `code`, which this editor expects.
  const { price, propertyUnit } = record
  if (typeof price?.type === 'string') price.type = { code: price.type }
  if (Array.isArray(propertyUnit?.features)) {
    propertyUnit.features = propertyUnit.features.map(each => (typeof each === 'string' ? { code: each } : each))
  }
  convertMediaIds(record.media)
  return record
}

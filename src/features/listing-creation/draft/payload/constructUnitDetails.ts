import { FieldName } from '@core/database/FieldName'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import { ListingEditPermissionsKey as Key } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { CentralAirconMap } from './constants'
import { constructUnitDimensions } from './constructUnitDimensions'
import type { PayloadSource } from './PayloadSource'
import { type Fact, unitFacts } from './unitFacts'

type UnitDetails = NonNullable<ListingPayload['unitDetails']>

/** The land sub-types that have a title of their own, by category. */
const titledLand: Readonly<Record<string, readonly string[]>> = {
  C: ['BLAND', 'CLAND', 'ILAND', 'ALAND', 'RLAND'],
  R: ['BLAND', 'RLAND']
}

export function constructUnitDetails(source: PayloadSource, landAreaUnit: string | undefined): UnitDetails {
  const { draft } = source
  const facts = Object.entries<Fact>(unitFacts).map(([member, [field, key]]) => [
    member,
    source.valueOf<unknown>(field, draft[field], key)
  ])
  return {
    ...Object.fromEntries(facts),
    // The service has no open answer here.
    tenantEligibility: Boolean(source.visibility.isTenantEligibilityVisible && draft.unitDetailsTenantEligibility),
    configuration: constructUnitConfiguration(source),
    dimensions: constructUnitDimensions(source, landAreaUnit),

    titleType: coded(source.valueOf(FieldName.TitleType, draft.titleType, Key.TitleType)),
    landTitleType: landTitleType(source),
    isBumiLot: isBumiLot(source),

    furnishingDetails: source.codesOf(FieldName.UnitDetailsFurnishing, draft.unitDetailsFurnishingDetails),
    features: source.codesOf(FieldName.UnitDetailsFeatures, draft.unitDetailsFeatures),
    propertyUse: source.codesOf(FieldName.UnitDetailsPropertyUse, draft.unitDetailsPropertyUse),

    ...constructUnitDetailsLift(source),
    electricity: {
      supply: source.valueOf(
        FieldName.UnitDetailsElectricitySupply,
        draft.unitDetailsElectricitySupply,
        Key.ElectricitySupply
      ),
      phase: source.valueOf(
        FieldName.UnitDetailsElectricityPhase,
        draft.unitDetailsElectricityPhase,
        Key.ElectricityPhase
      )
    },
    ...centralAircon(source)
  }
}

const coded = (code: string | null | undefined) => (code === undefined ? undefined : { code })

/** A studio has -1 bedrooms. */
function constructUnitConfiguration(source: PayloadSource): UnitDetails['configuration'] {
  const { unitDetailsBedrooms: bedrooms, unitDetailsBathrooms, unitDetailsExtrarooms } = source.draft
  return {
    bedrooms: source.shown('isBedroomVisible', bedrooms === 0 ? -1 : bedrooms),
    bathrooms: source.shown('isBathroomVisible', unitDetailsBathrooms),
    extrarooms: source.shown('isExtraroomVisible', unitDetailsExtrarooms)
  }
}

function constructUnitDetailsLift(source: PayloadSource): UnitDetails {
  if (!source.visibility.isLiftVisible) return { lift: source.hidden('isLiftVisible') }
  const { unitDetailsLiftCargo, unitDetailsLiftTotalPassenger, unitDetailsLiftCapacity } = source.draft
  return {
    lift: {
      cargo: source.shown('isLiftVisible', unitDetailsLiftCargo),
      totalPassenger: source.shown('isLiftVisible', unitDetailsLiftTotalPassenger),
      capacity: source.shown('isLiftVisible', unitDetailsLiftCapacity)
    }
  }
}

function landTitleType(source: PayloadSource) {
  const { projectCategoryTypeCode: category, propertySubType, landTitleType: code } = source.draft
  const isTitled = titledLand[category ?? '']?.includes(propertySubType ?? '')
  return coded(source.valueOf(FieldName.LandTitleType, isTitled ? code : null, Key.LandTitleType))
}

function isBumiLot({ draft, visibility }: PayloadSource): boolean | null | undefined {
  if (!visibility.isBumiLotVisible) return undefined
  const answer = draft.bumiLot?.trim()
  return answer === 'true' ? true : answer === 'false' ? false : null
}

/** An agent who prefers not to say how long it runs says nothing of whether there is any, either. */
function centralAircon(source: PayloadSource): UnitDetails {
  const { unitDetailsCentralAirconHours: hours, unitDetailsCentralAircon: stored } = source.draft
  const said = source.valueOf(FieldName.UnitDetailsCentralAirconHours, hours, Key.Airconditioning)
  if (!hours || !said) {
    const flag = source.valueOf(FieldName.UnitDetailsCentralAirconHours, stored, Key.Airconditioning)
    return { centralAircon: flag, centralAirconHours: said }
  }
  return { centralAircon: hours in CentralAirconMap ? CentralAirconMap[hours] : stored, centralAirconHours: hours }
}

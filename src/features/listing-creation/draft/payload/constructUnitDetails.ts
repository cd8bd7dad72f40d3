import { FieldName } from '@core/database/FieldName'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import { ListingEditPermissionsKey as Key } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { CentralAirconMap } from './constants'
import { constructUnitDimensions } from './constructUnitDimensions'
import type { PayloadSource } from './PayloadSource'
import { type Fact, unitFacts } from './unitFacts'

type UnitDetails = NonNullable<ListingPayload['unitDetails']>

/** Land sub-types that have a land title, by category. */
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
    // The service requires a value here, so send "no" for an unanswered question.
    tenantEligibility: Boolean(source.visibility.isTenantEligibilityVisible && draft.unitDetailsTenantEligibility),
    configuration: constructUnitConfiguration(source),
    dimensions: constructUnitDimensions(source, landAreaUnit),

    titleType: toCodeObject(source.valueOf(FieldName.TitleType, draft.titleType, Key.TitleType)),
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

const toCodeObject = (code: string | null | undefined) => (code === undefined ? undefined : { code })

/** The service expects -1 bedrooms for a studio. */
function constructUnitConfiguration(source: PayloadSource): UnitDetails['configuration'] {
  const { unitDetailsBedrooms: bedrooms, unitDetailsBathrooms, unitDetailsExtrarooms } = source.draft
  return {
    bedrooms: source.ifVisible('isBedroomVisible', bedrooms === 0 ? -1 : bedrooms),
    bathrooms: source.ifVisible('isBathroomVisible', unitDetailsBathrooms),
    extrarooms: source.ifVisible('isExtraroomVisible', unitDetailsExtrarooms)
  }
}

function constructUnitDetailsLift(source: PayloadSource): UnitDetails {
  if (!source.visibility.isLiftVisible) return { lift: source.valueIfHidden('isLiftVisible') }
  const { unitDetailsLiftCargo, unitDetailsLiftTotalPassenger, unitDetailsLiftCapacity } = source.draft
  return {
    lift: {
      cargo: source.ifVisible('isLiftVisible', unitDetailsLiftCargo),
      totalPassenger: source.ifVisible('isLiftVisible', unitDetailsLiftTotalPassenger),
      capacity: source.ifVisible('isLiftVisible', unitDetailsLiftCapacity)
    }
  }
}

function landTitleType(source: PayloadSource) {
  const { projectCategoryTypeCode: category, propertySubType, landTitleType: code } = source.draft
  const isTitled = titledLand[category ?? '']?.includes(propertySubType ?? '')
  return toCodeObject(source.valueOf(FieldName.LandTitleType, isTitled ? code : null, Key.LandTitleType))
}

function isBumiLot({ draft, visibility }: PayloadSource): boolean | null | undefined {
  if (!visibility.isBumiLotVisible) return undefined
  const answer = draft.bumiLot?.trim()
  return answer === 'true' ? true : answer === 'false' ? false : null
}

/**
 * Returns the air conditioning hours, and whether there is central air conditioning. The latter is null if the agent
 * prefers not to state the hours.
 */
function centralAircon(source: PayloadSource): UnitDetails {
  const { unitDetailsCentralAirconHours: hours, unitDetailsCentralAircon: stored } = source.draft
  const sentHours = source.valueOf(FieldName.UnitDetailsCentralAirconHours, hours, Key.Airconditioning)
  if (!hours || !sentHours) {
    const flag = source.valueOf(FieldName.UnitDetailsCentralAirconHours, stored, Key.Airconditioning)
    return { centralAircon: flag, centralAirconHours: sentHours }
  }
  return { centralAircon: hours in CentralAirconMap ? CentralAirconMap[hours] : stored, centralAirconHours: hours }
}

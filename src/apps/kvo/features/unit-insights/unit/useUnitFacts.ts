import type { Glyph } from '@vimble/icon/Glyph'
import { BedOutline } from '@vimble/icons/BedOutline'
import { CalculatorOutline } from '@vimble/icons/CalculatorOutline'
import { CalendarTimeClockOutline } from '@vimble/icons/CalendarTimeClockOutline'
import { ExpandArrowEnlargeOutline } from '@vimble/icons/ExpandArrowEnlargeOutline'
import { PropertyTypeGroup } from '../../../base/constants/transactions'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { toTitleCase } from '../../../base/formats/strings'
import { useStore } from '../../../stores/StoreProvider'
import { Tenure } from '../data/records'
import { useUnitDetails } from '../data/useUnitDetails'
import { sizeText } from '../transactions/usePastTransactionTabularData'
import { calculateTimeLeft, shouldShowSSDItem, tenureOf } from '../unit-type/ownership'
import { unitTypeText } from '../unit-type/unitTypeText'

export interface Fact {
  icon: Glyph
  text: string
}

/** Formats the time until a date, such as "1 yr 2 mo". */
function timeLeft(date: string): string {
  const { years, months, days } = calculateTimeLeft(date)
  return [years && `${years} yr`, months && `${months} mo`, days && `${days} d`].filter(Boolean).join(' ')
}

/** Returns the facts to show about the selected unit. The component has to be an observer. */
export function useUnitFacts(): Fact[] {
  const { formatMessage } = useLocalize()
  const { unitBedrooms, unitBathrooms } = useStore().unitInsightsData
  const unit = useUnitDetails()
  const { flatTypeName, areaSqft, tenureType, tenureYears, ssdStatus, ssdMopDate, propertyTypeGroup } = unit
  const bedrooms = unit.bedrooms ?? unitBedrooms
  const bathrooms = unit.bathrooms ?? unitBathrooms
  const rooms = [flatTypeName && toTitleCase(flatTypeName), unitTypeText(bedrooms), unitTypeText(undefined, bathrooms)]
  const tenure = tenureOf(tenureType)
  const hasLeaseYears = tenure === Tenure.Leasehold && tenureYears
  // HDB records don't identify single flats, so the dates in them may belong to another flat.
  const hasOwnRecord = propertyTypeGroup !== PropertyTypeGroup.Hdb
  const facts: [Glyph, string | false | undefined][] = [
    [BedOutline, rooms.filter(Boolean).join(' · ')],
    [
      ExpandArrowEnlargeOutline,
      areaSqft ? sizeText(areaSqft) : formatMessage({ id: 'unit_insights.unit.size.unknown' })
    ],
    [
      CalculatorOutline,
      hasLeaseYears
        ? formatMessage({ id: 'unit_insights.unit.tenure.years' }, { years: tenureYears })
        : tenure && formatMessage({ id: `unit_insights.unit.tenure.${tenure}` })
    ],
    [
      CalendarTimeClockOutline,
      hasOwnRecord &&
        shouldShowSSDItem(ssdStatus, ssdMopDate) &&
        formatMessage({ id: 'unit_insights.unit.stamp_duty' }, { time: timeLeft(ssdMopDate!) })
    ]
  ]
  return facts.flatMap(([icon, text]) => (text ? [{ icon, text }] : []))
}

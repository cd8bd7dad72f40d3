/*
 * Connects the details step to the listing creation store, which holds the answers and names the
 * section to scroll to.
 */
import { LISTING_CREATION_STEP2 } from '../../../base/navigation/screenNames'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { DetailsStep } from './DetailsStep'
import { type Section, useDetailsStep } from './useDetailsStep'

/**
 * Translates the store's section names into those of the step. A name not listed here gives
 * undefined, so no section is passed on.
 */
const sections: Partial<Record<string, Section>> = {
  tenure: 'tenure',
  additionalDetail: 'additional',
  propertyHightlights: 'highlights',
  facilities: 'facilities'
}

export function ListingCreationStep2() {
  const { step2Data, setStep2Data, autoScrollSection } = useListingsCreation()
  const details = useDetailsStep({
    route: LISTING_CREATION_STEP2,
    data: step2Data,
    setData: setStep2Data,
    isNewer: true,
    section: sections[autoScrollSection ?? '']
  })
  return <DetailsStep {...details} />
}

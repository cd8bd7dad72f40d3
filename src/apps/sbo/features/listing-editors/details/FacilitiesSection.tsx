import { useStudio } from '../../../stores/studio/useStudio'
import { CheckList } from './CheckList'
import type { DetailsForm } from './useDetailsStep'

/** What the building has. */
export const FacilitiesSection = ({ form: { data, change } }: { form: DetailsForm }) => (
  <CheckList
    options={useStudio().appData?.buildingFacilities}
    codes={data.buildingFacilityCodes}
    onChange={buildingFacilityCodes => change({ buildingFacilityCodes })}
  />
)

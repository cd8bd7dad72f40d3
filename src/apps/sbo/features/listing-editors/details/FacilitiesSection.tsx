/*
 * Lists the building facilities from the app data as a check list and writes the chosen codes back
 * to the form.
 */
import { useStudio } from '../../../stores/studio/useStudio'
import { CheckList } from './CheckList'
import { detailsPart } from './detailsPart'

export const FacilitiesSection = detailsPart(['buildingFacilityCodes'], ({ form: { data, change } }) => (
  <CheckList
    options={useStudio().appData?.buildingFacilities}
    codes={data.buildingFacilityCodes}
    onChange={buildingFacilityCodes => change({ buildingFacilityCodes })}
  />
))

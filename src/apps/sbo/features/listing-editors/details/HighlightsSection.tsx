import { useStudio } from '../../../stores/studio/useStudio'
import { CheckList } from './CheckList'
import type { DetailsForm } from './useDetailsStep'

/** What the unit itself has. */
export const HighlightsSection = ({ form: { data, change } }: { form: DetailsForm }) => (
  <CheckList
    options={useStudio().appData?.unitFeatures}
    codes={data.unitFeatureCodes}
    onChange={unitFeatureCodes => change({ unitFeatureCodes })}
  />
)

import { useStudio } from '../../../stores/studio/useStudio'
import { CheckList } from './CheckList'
import { detailsPart } from './detailsPart'

/** Form section for the features of the unit. */
export const HighlightsSection = detailsPart(['unitFeatureCodes'], ({ form: { data, change } }) => (
  <CheckList
    options={useStudio().appData?.unitFeatures}
    codes={data.unitFeatureCodes}
    onChange={unitFeatureCodes => change({ unitFeatureCodes })}
  />
))

/*
 * Runs the details step for the older editor, with the answers in the state of this component
 * instead of the creation store.
 */
import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { emptyStep2Data } from '../../../stores/listing-creation/Step2Data'
import { STEP } from '../../../stores/listing-editor/steps'
import { DetailsStep } from './DetailsStep'
import { type Section, useDetailsStep } from './useDetailsStep'

/**
 * Maps the route's `section` parameter to a section of the step. A missing or unlisted parameter
 * gives undefined.
 */
const sections: Partial<Record<string, Section>> = {
  tenure: 'tenure',
  additional: 'additional',
  highlight: 'highlights',
  facilities: 'facilities'
}

export function PropertyDetails() {
  const { params } = useRoute<ScreenRoute<typeof STEP.propertyDetails>>()
  // Starts with empty answers, and these are gone once the screen unmounts.
  const [data, setData] = useState(emptyStep2Data)
  const details = useDetailsStep({
    ...{ route: STEP.propertyDetails, data, setData },
    isNewer: false,
    section: sections[params?.section ?? '']
  })
  return <DetailsStep {...details} />
}

import { useState } from 'react'
import type { ListGroup } from '../sections/mappings'
import { getBathroomCountFromSelection, getBedroomCountFromSelection } from './roomCounts'
import { isAllSubOptionsSelected } from './selection'

/**
 * Returns the numbers of bedrooms and bathrooms in the selected unit type. `shouldMakeApiCall` is true after a new
 * selection, until `resetApiCallFlag` is called.
 */
export function useBedBathTracking(selection?: readonly string[], data?: readonly ListGroup[]) {
  const hasValidBedroomSelection = Boolean(selection?.length)
  const currentBedroomCount = hasValidBedroomSelection ? getBedroomCountFromSelection(selection) : null
  const currentBathroomCount = hasValidBedroomSelection ? getBathroomCountFromSelection(selection) : null
  const isAllOptionsSelected = isAllSubOptionsSelected(selection, data)

  const selectionKey = hasValidBedroomSelection
    ? [currentBedroomCount, currentBathroomCount, isAllOptionsSelected].join()
    : undefined
  const [tracked, setTracked] = useState<{ selectionKey?: string; isNew: boolean }>({ isNew: false })
  if (tracked.selectionKey !== selectionKey) setTracked({ selectionKey, isNew: selectionKey !== undefined })

  return {
    currentBedroomCount,
    currentBathroomCount,
    hasValidBedroomSelection,
    isAllOptionsSelected,
    shouldMakeApiCall: tracked.isNew,
    resetApiCallFlag: () => setTracked({ selectionKey, isNew: false })
  }
}

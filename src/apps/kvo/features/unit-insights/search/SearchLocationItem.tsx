import type { LocationSuggestion } from '@service/sf2/LocationSuggestion'
import { useState } from 'react'
import { AutoSuggestionItem } from '../../../kit/location-search/AutoSuggestionItem'
import { CommonAutoCompleteSearchLocation } from '../../../kit/location-search/CommonAutoCompleteSearchLocation'
import { fetchProject } from '../../../stores/projects/fetchProject'
import { useStore } from '../../../stores/StoreProvider'
import { isUnreachable } from '../data/UnitInsightsData'
import { fetchLocationDetails, MARKETPLACE } from './suggestions'

interface SearchLocationItemProps {
  searchText: string
  item: LocationSuggestion
  /** Called with the suggestion and all its details. */
  onLocationSelect?: (item: LocationSuggestion & { details: unknown }) => void
  /**
   * Whether a press also sets the location in the filters of the market watch feature. Doesn't show a button, despite
   * the name. Ignored with `onLocationSelect`.
   */
  showApplyButton?: boolean
  marketplace?: string
  /** Called once the project has loaded. */
  onProjectStored?: () => void
  /** Returns whether to use the loaded project. False if the agent has changed the search text meanwhile. */
  isCurrent?: () => boolean
}

/** Search suggestion. A press loads its project, and selects the project for the unit insights. */
export function SearchLocationItem({
  searchText,
  item,
  onLocationSelect,
  showApplyButton = true,
  marketplace = MARKETPLACE,
  onProjectStored,
  isCurrent = () => true
}: SearchLocationItemProps) {
  const store = useStore()
  const { unitInsightsData: data } = store
  // ID of the suggestion whose project is loading. Not a flag, because rows are reused for other suggestions.
  const [opening, setOpening] = useState<string>()
  const isOpening = opening === item.objectId

  async function confirmProjectDetails() {
    if (isOpening) return
    setOpening(item.objectId)
    data.setProjectDetailsError(false)
    await data.load({
      piece: 'projectDetails',
      opensNetInfo: status => isCurrent() && isUnreachable(status),
      send: async () => {
        const project = await fetchProject(Number(item.objectId), data.appStateStore.locale)
        return { project, details: onLocationSelect && (await fetchLocationDetails(item, marketplace)) }
      },
      write: ({ project, details }) => {
        if (!isCurrent()) return
        data.setUnitInsightsProjectDetails(project)
        if (onLocationSelect) onLocationSelect({ ...item, details })
        else if (showApplyButton)
          store.getIfAvailable('filterViewModel')?.searchCriteria?.setAutoSuggestionItem(new AutoSuggestionItem(item))
        onProjectStored?.()
      }
    })
    data.setProjectDetailsError(isCurrent() && data.stateOf('projectDetails') === 'failed')
    setOpening(undefined)
  }

  return (
    <CommonAutoCompleteSearchLocation
      searchText={searchText}
      item={item}
      onPress={confirmProjectDetails}
      containerStyle={isOpening && { opacity: 0.5 }}
    />
  )
}

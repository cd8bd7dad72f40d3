import { useIsFocused, useNavigationState } from '@react-navigation/native'
import { useEffect } from 'react'
import { LIST } from '../../../base/constants/screenNames'
import { useBackHandler } from '../../../base/hooks/useBackHandler'
import { useStore } from '../../../stores/StoreProvider'

/** Ends the selection when the agent leaves the list, and then shows the tab bar again. */
export function useMultiselectEnd(showTabs: () => void) {
  const { listings } = useStore()
  const { isMultiselectMode, displayedListingsCode, disableMultiselectMode } = listings
  const isFocused = useIsFocused()
  const isOpenTab = useNavigationState(({ routes, index }) => routes[index]?.name === LIST)

  useBackHandler(() => {
    disableMultiselectMode()
    return true
  }, isMultiselectMode && isFocused)

  useEffect(() => {
    if (!isMultiselectMode) return
    return showTabs
  }, [isMultiselectMode, showTabs])

  // Also end the selection when the status changes: actions for live listings don't apply to drafts, for example.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another status ends the selection, too
  useEffect(() => disableMultiselectMode, [isOpenTab, displayedListingsCode, disableMultiselectMode])
}

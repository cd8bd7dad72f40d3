import { useIsFocused, useNavigationState } from '@react-navigation/native'
import { useEffect } from 'react'
import { LIST } from '../../../base/constants/screenNames'
import { useBackHandler } from '../../../base/hooks/useBackHandler'
import { useStore } from '../../../stores/StoreProvider'

/** The bar of the tabs is away while listings are being selected: whatever leads elsewhere has to bring it back. */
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

  // What can be done to active listings cannot be done to others.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list of another status ends it, too
  useEffect(() => disableMultiselectMode, [isOpenTab, displayedListingsCode, disableMultiselectMode])
}

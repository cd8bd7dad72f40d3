import { useIsFocused, useNavigationState } from '@react-navigation/native'
import { useEffect } from 'react'
import { LIST } from '../../../base/constants/screenNames'
import { useBackHandler } from '../../../base/hooks/useBackHandler'
import { useStore } from '../../../stores/StoreProvider'

/** The bar of the tabs is away while listings are being selected: whatever leads elsewhere has to bring it back. */
export function useMultiselectEnd(showTabs: () => void) {
  const { listings } = useStore()
  const { isMultiselectMode, filters, disableMultiselectMode } = listings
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

  // A link may show others meanwhile, for which the selection was not meant.
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever shows other listings replaces the filters
  useEffect(() => disableMultiselectMode, [isOpenTab, filters, disableMultiselectMode])
}

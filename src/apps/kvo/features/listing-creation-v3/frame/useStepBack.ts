import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useBackHandler } from '../../../base/hooks/useBackHandler'
import { useLcv3Store } from '../store/useLcv3Store'
import { validateAndProceed } from './moduleNavigation'

/**
 * Handles the back button of the phone or browser: goes back one step, or leaves the flow from the step on which it was
 * opened.
 */
export function useStepBack(): void {
  const store = useLcv3Store()
  const navigation = useNavigation()
  const [first] = useState(store.app.activeModuleIndex)
  useBackHandler(() => {
    const { activeModuleIndex } = store.app
    if (activeModuleIndex <= first || !navigation.isFocused()) return false
    void validateAndProceed(store, { moduleIndex: activeModuleIndex - 1 })
    return true
  })
}

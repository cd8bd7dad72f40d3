import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useBackHandler } from '../../../base/hooks/useBackHandler'
import { useLcv3Store } from '../store/useLcv3Store'
import { validateAndProceed } from './moduleNavigation'

/** Makes the phone's back button go back one step. On the step where the agent came in, it leaves the flow. */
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

import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useBackHandler } from '../../../base/hooks/useBackHandler'
import { useLcv3Store } from '../store/useLcv3Store'
import { validateAndProceed } from './moves'

/** The phone's own way back leads one step back, and out of the flow from where the agent has come into it. */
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

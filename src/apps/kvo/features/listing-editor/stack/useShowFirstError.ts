import { useEffectEvent } from '@platform/react/useEffectEvent'
import { type RefObject, useEffect } from 'react'
import type { ScrollView } from 'react-native'
import { NOOP } from '../../../base/constants/common'
import { useStore } from '../../../stores/StoreProvider'
import type { Screen } from '../model/Screen'
import { useFirstErrorFieldPosition } from './useFirstErrorFieldPosition'

/** Makes the step scroll to its first error when a save fails because of invalid fields. */
export function useShowFirstError(screen: Screen, scrollView: RefObject<ScrollView | null>): void {
  const { editListing } = useStore()
  const { getPosition } = useFirstErrorFieldPosition(screen, scrollView)
  const show = useEffectEvent(() => {
    getPosition()
      .then(({ y }) => scrollView.current?.scrollTo({ y }))
      .catch(NOOP)
  })
  useEffect(() => {
    const step = editListing.getScreen(screen)
    step.showFirstError = () => show()
    return () => {
      step.showFirstError = NOOP
    }
  }, [editListing, screen])
}

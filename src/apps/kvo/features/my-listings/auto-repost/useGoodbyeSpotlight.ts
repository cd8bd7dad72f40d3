import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { GOODBYE_SPOTLIGHT } from '../../../base/constants/screenNames'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { getIsSpotlightFilterHidden } from '../../../stores/ad-products/spotlight'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'

/** Announces once that the spotlight, an ad product, is no longer sold. Must be called in an observer. */
export function useGoodbyeSpotlight() {
  const { appState, features } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const isDue = getIsSpotlightFilterHidden(features.data) && !appState.hasGoodbyeSpotlightOnboardingShown
  useFocusEffect(
    useCallback(() => {
      if (!isDue) return
      change(appState, { hasGoodbyeSpotlightOnboardingShown: true })
      navigation.navigate(GOODBYE_SPOTLIGHT)
    }, [isDue, appState, navigation])
  )
}

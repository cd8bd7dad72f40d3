import { useApolloClient } from '@apollo/client/react'
import { StackActions, useNavigation } from '@react-navigation/native'
import { LISTING_CREATION } from '../../../../base/navigation/screenNames'
import { useFeatureToggle } from '../../../../stores/flags/useFeatureToggle'
import { isPast } from '../../../../stores/listing-editor/useEditors'
import { useUser } from '../../../../stores/user/useUser'
import { TOGGLE_LCV3_MUTATION } from './TOGGLE_LCV3_MUTATION'

/** Switches from this listing editor to the newest one. */
export function useToggleLCv3() {
  const client = useApolloClient()
  const navigation = useNavigation()
  const { user, setUser } = useUser()
  const { listingCreationV3, listingCreationV3FullRolloutStartDate: startDate } = useFeatureToggle().featureFlag ?? {}
  const { isListingV3FlowOpted, isUnifiedAdProductAppEnabled, isNkvPackageAppEnabled } = user?.featureToggle ?? {}

  return {
    isCanNewListingCreation: listingCreationV3 === true && isListingV3FlowOpted === true,

    /** Opens the newest listing editor in place of this one, which would otherwise appear again after publishing. */
    toggleLCv3() {
      if (!isPast(startDate) && user) {
        const input = { id: String(user.id), isToggledLCv3: true }
        client.mutate({ mutation: TOGGLE_LCV3_MUTATION, variables: { input } }).catch(() => undefined)
        setUser(current => ({ ...current, isToggledLCv3: true }))
      }
      navigation.dispatch(
        StackActions.replace(LISTING_CREATION, {
          unifiedAdProductAppEnabled: isUnifiedAdProductAppEnabled === true,
          nkvPackageAppEnabled: isNkvPackageAppEnabled === true
        })
      )
    }
  }
}

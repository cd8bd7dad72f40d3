import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { PROMOTED_LISTING_POST_LISTING_CREATION } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useBackHandler } from '../../../base/hooks/useBackHandler'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { BackButton } from '../../../kit/header/BackButton'
import { mainHeaderOptions } from '../../../kit/header-options/mainHeaderOptions'
import { Colors } from '../../../kit/theme'
import { change } from '../../../stores/change'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'

interface HeaderLayout {
  /** The promote screen has opened this one. */
  fromListingCreation?: boolean
  listing: Listing
}

/** Leads back to the promote screen, which reads the campaign's terms again. */
export function useCustomHeaderLayout({ fromListingCreation = false, listing }: HeaderLayout) {
  const { appState, promotedListingService } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()

  const backToListingCreation = () => {
    if (!fromListingCreation) return
    change(promotedListingService, { requestRefetchCampaignConfig: true })
    // Where that screen is not below this one, it takes its place.
    navigation.popTo(PROMOTED_LISTING_POST_LISTING_CREATION, { listing, backFromDispatch: true })
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the way back depends on nothing else
  useLayoutEffect(() => {
    if (!fromListingCreation) return
    navigation.setOptions({
      ...mainHeaderOptions(formatMessage({ id: 'promote_listing.promote.your.listing' })),
      headerLeft: () => <BackButton id="back-button" tintColor={Colors.cinnabar} onPress={backToListingCreation} />,
      gestureEnabled: false
    })
  }, [fromListingCreation, listing, navigation, formatMessage])

  useBackHandler(() => {
    if (!appState.hasPromoteMarketingMessageScreenShown || !navigation.isFocused()) return false
    if (fromListingCreation) backToListingCreation()
    else navigation.goBack()
    return true
  })
}

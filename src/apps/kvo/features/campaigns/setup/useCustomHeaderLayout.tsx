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
  /** Whether this screen was opened from `PromotedListingPostListingCreation`, which offers to promote a listing. */
  fromListingCreation?: boolean
  listing: Listing
}

/** Makes the back button lead to the promote screen, which reloads the campaign's config. */
export function useCustomHeaderLayout({ fromListingCreation = false, listing }: HeaderLayout) {
  const { appState, promotedListingService } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()

  const backToListingCreation = () => {
    if (!fromListingCreation) return
    change(promotedListingService, { requestRefetchCampaignConfig: true })
    // If the promote screen isn't below the current one, `popTo` replaces the current screen with it.
    navigation.popTo(PROMOTED_LISTING_POST_LISTING_CREATION, { listing, backFromDispatch: true })
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the back button depends on nothing else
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

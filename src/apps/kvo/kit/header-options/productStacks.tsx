import {
  FEATURED_AGENT_ACCOUNT_MANAGER,
  FEATURED_AGENT_BOOKING,
  FEATURED_AGENT_MANAGE,
  PROMOTE_MARKETING_MESSAGE,
  PROMOTED_LISTING_CAMPAIGN_SUMMARY,
  PROMOTED_LISTING_EDIT_CAMPAIGN,
  PROMOTED_LISTING_POST_LISTING_CREATION,
  WEB_VIEW
} from '../../base/constants/screenNames'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'
import { BackButton } from '../header/BackButton'
import { IconDorvelle } from '../icons/IconDorvelle'
import { mainHeaderOptions, type ScreenOptions, slideUpHeaderOptions, webPageOptions } from './mainHeaderOptions'
import { redBackButton } from './mainStacks'
import { SlideFromBottomOptions } from './SlideFromBottomOptions'

// Screen options of the stack navigators for booking featured slots and promoting listings. The first entry is the
// initial screen.

const bookingOptions: ScreenOptions = () => ({ headerShown: false, presentation: 'modal' })

export const FeaturedAgentBookingStack = {
  [FEATURED_AGENT_BOOKING]: bookingOptions,
  [FEATURED_AGENT_ACCOUNT_MANAGER]: SlideFromBottomOptions
} satisfies Record<string, ScreenOptions>

export const FeaturedAgentManageBookingStack = {
  [FEATURED_AGENT_MANAGE]: bookingOptions,
  [FEATURED_AGENT_ACCOUNT_MANAGER]: SlideFromBottomOptions
} satisfies Record<string, ScreenOptions>

export const PromotedListingCreationStack = {
  [PROMOTED_LISTING_POST_LISTING_CREATION]: ({ navigation, formatMessage }) =>
    slideUpHeaderOptions(formatMessage({ id: 'promote_listing.promote.your.listing' }), {
      // Close the whole stack.
      onPress: () => navigation.getParent()?.goBack()
    }),
  [PROMOTED_LISTING_EDIT_CAMPAIGN]: () => ({}),
  [PROMOTED_LISTING_CAMPAIGN_SUMMARY]: ({ formatMessage }) => ({
    ...mainHeaderOptions(formatMessage({ id: 'promote_listing.promote.your.listing' })),
    headerLeft: redBackButton,
    gestureEnabled: false
  })
} satisfies Record<string, ScreenOptions>

/** Close button of the introduction. Pressing it also marks the introduction as seen. */
function CloseIntroduction({ onClose }: { onClose: () => void }) {
  const { appState } = useStore()
  const close = () => {
    change(appState, { hasPromoteMarketingMessageScreenShown: true })
    onClose()
  }
  return <BackButton id="close-button" icon={IconDorvelle.icons.Close} onPress={close} />
}

export const PromotedListingIntroStack = {
  [PROMOTE_MARKETING_MESSAGE]: ({ navigation, formatMessage }) => ({
    ...slideUpHeaderOptions(formatMessage({ id: 'promote_listing.promoted.listing' })),
    headerLeft: () => <CloseIntroduction onClose={() => navigation.getParent()?.goBack()} />
  }),
  [WEB_VIEW]: () => webPageOptions
} satisfies Record<string, ScreenOptions>

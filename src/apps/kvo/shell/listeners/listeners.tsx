// Load all stores first, because listeners can read any of them.
import '../signedIn'
import { PostedListingHost } from '@feature/listing-creation/PostedListingHost'
import { InAppPurchase } from '@platform/vendors/InAppPurchase'
import { FIREBASE_DYNAMIC_LINK } from '../../base/constants/build'
import { GlobalLoader } from '../../kit/GlobalLoader'
import { RefreshToken } from '../../stores/auth/RefreshToken'
import { DeepLinkService } from '../links/DeepLinkService'
import type { Link } from '../links/UI'
import { AuthDataListener } from './AuthDataListener'
import { CreditsReloader } from './CreditsReloader'
import { Features } from './Features'
import { ForcedUpdate } from './ForcedUpdate'
import { Messages } from './Messages'
import { Notifications } from './Notifications'
import { Preloader } from './Preloader'
import { ProfileData } from './ProfileData'
import { Rewards } from './Rewards'
import { UnfinishedPurchases } from './UnfinishedPurchases'
import { UpdateFaTabsConfig } from './UpdateFaTabsConfig'

/** Listeners that are rendered inside all providers, and can use any of them. */
export const AppListeners = ({ initialDeepLink }: { initialDeepLink?: Link | null }) => (
  <>
    <AuthDataListener />
    {FIREBASE_DYNAMIC_LINK === 'YES' && (
      <>
        <DeepLinkService.FirebaseDynamicLinks />
        <DeepLinkService.DeepLinks initialDeepLink={initialDeepLink} />
      </>
    )}
    <Notifications />
    <PostedListingHost />
  </>
)

/** Listeners that are rendered outside the providers of the menu, the snackbar and the toast, and can't use those. */
export const AgentListeners = () => (
  <>
    <GlobalLoader />
    <Features />
    <UpdateFaTabsConfig />
    <Messages />
    <RefreshToken />
    <Rewards />
    <ProfileData />
    <ForcedUpdate />
    <Preloader />
    <CreditsReloader />
    {InAppPurchase.isThere && <UnfinishedPurchases />}
  </>
)

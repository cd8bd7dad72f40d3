// Load all stores first, because listeners can read any of them.
import '../signedIn'
import { PostedListingHost } from '@feature/listing-creation/PostedListingHost'
import { InAppPurchase } from '@platform/InAppPurchase'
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

/** Listeners inside all providers, which can use everything that these offer. */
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

/** Listeners outside the menu, the snackbar, the toast and all providers inside those. */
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

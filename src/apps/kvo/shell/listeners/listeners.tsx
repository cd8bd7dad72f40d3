// Listeners may read every store.
import '../signedIn'
import { PostedListingHost } from '@feature/listing-creation/PostedListingHost'
import { InAppPurchase } from '@platform/InAppPurchase'
import { FIREBASE_DYNAMIC_LINK } from '../../base/constants/build'
import { GlobalLoader } from '../../kit/GlobalLoader'
import { RefreshToken } from '../../stores/auth/RefreshToken'
import { DeepLinkService } from '../links/DeepLinkService'
import type { Link } from '../links/UI'
import { AuthDataListener } from './AuthDataListener'
import { Features } from './Features'
import { ForcedUpdate } from './ForcedUpdate'
import { FreshCredits } from './FreshCredits'
import { Likely } from './Likely'
import { Messages } from './Messages'
import { Notifications } from './Notifications'
import { ProfileData } from './ProfileData'
import { Rewards } from './Rewards'
import { UnfinishedPurchases } from './UnfinishedPurchases'
import { UpdateFaTabsConfig } from './UpdateFaTabsConfig'

/** They may use everything that the app has around its screens. */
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

/** They stand outside the menu, the snackbar, the toast and all that lies within those. */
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
    <Likely />
    <FreshCredits />
    {InAppPurchase.isThere && <UnfinishedPurchases />}
  </>
)

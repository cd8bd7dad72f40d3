import { PostedListingHost } from '@feature/listing-creation/PostedListingHost'
import { createElement, type PropsWithChildren, type ReactNode, useEffect } from 'react'
import { followSharedSignIn } from '../base/sign-in/followSharedSignIn'
import { addTexts } from '../base/texts/translate'
import type { UserRecord } from '../base/user/UserRecord'
import { AppStateProvider } from '../stores/app-states/useAppStates'
import { FeatureToggleProvider, type FeatureToggleValue } from '../stores/flags/useFeatureToggle'
import { LeadManagementProvider } from '../stores/leads/useLeadManagement'
import { ListingCreationProvider } from '../stores/listing-creation/useListingsCreation'
import { ListingEditorContextProvider } from '../stores/listing-editor/useListingEditor'
import { ListingsManagementProvider } from '../stores/listings-management/useListingsManagement'
import { MarketWatchProvider } from '../stores/market-watch/useMarketWatch'
import { PaymentsProvider } from '../stores/payments/usePayments'
import { type AppData, StudioProvider } from '../stores/studio/useStudio'
import { UserProvider } from '../stores/user/useUser'
import { features } from './features'
import { RootNavigator } from './navigation/RootNavigator'
import { useFlags } from './start/useFlags'
import { useLists } from './start/useLists'

for (const { texts } of features) if (texts) addTexts(texts)

export interface SignedInProps {
  user: UserRecord
  /** Nothing when the configuration file was missed at the start. */
  flags?: FeatureToggleValue
  /** Nothing without an answer of the service, now or at an earlier start. */
  appData?: AppData
}

/** What the features share, each provider above those of the features after it. */
function FeatureProviders({ children }: PropsWithChildren) {
  const providers = features.flatMap(({ Provider }) => Provider ?? [])
  return providers.reduceRight<ReactNode>((inner, Provider) => createElement(Provider, undefined, inner), children)
}

/** What the screens of listings share, and the way to pay for them. */
const ListingProviders = ({ children }: PropsWithChildren) => (
  <ListingsManagementProvider>
    <PaymentsProvider>
      <ListingCreationProvider>
        <ListingEditorContextProvider>{children}</ListingEditorContextProvider>
      </ListingCreationProvider>
    </PaymentsProvider>
  </ListingsManagementProvider>
)

/** The app of an agent who has been accepted. */
export function SignedInApp({ user, flags: early, appData }: SignedInProps) {
  const flags = useFlags(early)
  const studio = useLists(appData)
  useEffect(() => followSharedSignIn(String(user.id)), [user.id])
  return (
    <UserProvider initial={user}>
      <FeatureToggleProvider value={flags}>
        <AppStateProvider>
          <StudioProvider value={studio}>
            <MarketWatchProvider>
              <LeadManagementProvider>
                <ListingProviders>
                  <FeatureProviders>
                    <RootNavigator />
                    <PostedListingHost />
                  </FeatureProviders>
                </ListingProviders>
              </LeadManagementProvider>
            </MarketWatchProvider>
          </StudioProvider>
        </AppStateProvider>
      </FeatureToggleProvider>
    </UserProvider>
  )
}

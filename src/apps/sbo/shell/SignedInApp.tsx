import { PostedListingHost } from '@feature/listing-creation/PostedListingHost'
import { createElement, type PropsWithChildren, type ReactNode, useEffect } from 'react'
import { watchSharedSignIn } from '../base/sign-in/watchSharedSignIn'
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
  /** Undefined if the configuration file couldn't be loaded at startup. */
  flags?: FeatureToggleValue
  /** The reference lists. Undefined if they couldn't be loaded, and there is no copy from an earlier start. */
  appData?: AppData
}

/** Nests the providers of all features, in the order of the list. */
function FeatureProviders({ children }: PropsWithChildren) {
  const providers = features.flatMap(({ Provider }) => Provider ?? [])
  return providers.reduceRight<ReactNode>((inner, Provider) => createElement(Provider, undefined, inner), children)
}

/** Shared state of the listing screens, including payments. */
const ListingProviders = ({ children }: PropsWithChildren) => (
  <ListingsManagementProvider>
    <PaymentsProvider>
      <ListingCreationProvider>
        <ListingEditorContextProvider>{children}</ListingEditorContextProvider>
      </ListingCreationProvider>
    </PaymentsProvider>
  </ListingsManagementProvider>
)

export function SignedInApp({ user, flags: initialFlags, appData }: SignedInProps) {
  const flags = useFlags(initialFlags)
  const studio = useLists(appData)
  useEffect(() => watchSharedSignIn(String(user.id)), [user.id])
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

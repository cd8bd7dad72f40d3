import { createElement, type PropsWithChildren, type ReactNode, useEffect, useMemo } from 'react'
import { followSharedSignIn } from '../base/sign-in/followSharedSignIn'
import { addTexts } from '../base/texts/translate'
import type { UserRecord } from '../base/user/UserRecord'
import { AppStateProvider } from '../stores/app-states/useAppStates'
import { FeatureToggleProvider, type FeatureToggleValue } from '../stores/flags/useFeatureToggle'
import { LeadManagementProvider } from '../stores/leads/useLeadManagement'
import { MarketWatchProvider } from '../stores/market-watch/useMarketWatch'
import { type AppData, StudioProvider } from '../stores/studio/useStudio'
import { UserProvider } from '../stores/user/useUser'
import { features } from './features'
import { RootNavigator } from './navigation/RootNavigator'

for (const { texts } of features) if (texts) addTexts(texts)

export interface SignedInProps {
  user: UserRecord
  flags: FeatureToggleValue
  appData?: AppData
}

/** What the features share, each provider above those of the features after it. */
function FeatureProviders({ children }: PropsWithChildren) {
  const providers = features.flatMap(({ Provider }) => Provider ?? [])
  return providers.reduceRight<ReactNode>((inner, Provider) => createElement(Provider, undefined, inner), children)
}

/** The app of an agent who has been accepted. */
export function SignedInApp({ user, flags, appData }: SignedInProps) {
  const studio = useMemo(() => ({ appData }), [appData])
  useEffect(() => followSharedSignIn(String(user.id)), [user.id])
  return (
    <UserProvider initial={user}>
      <FeatureToggleProvider value={flags}>
        <AppStateProvider>
          <StudioProvider value={studio}>
            <MarketWatchProvider>
              <LeadManagementProvider>
                <FeatureProviders>
                  <RootNavigator />
                </FeatureProviders>
              </LeadManagementProvider>
            </MarketWatchProvider>
          </StudioProvider>
        </AppStateProvider>
      </FeatureToggleProvider>
    </UserProvider>
  )
}

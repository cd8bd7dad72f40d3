import type { InitialState } from '@react-navigation/native'
import { AnalyticsProvider } from './analytics/AnalyticsProvider'
import { RefreshToken } from './auth/RefreshToken'
import { GatewayProvider } from './bottom-sheet/Gateway'
import { CollapsibleProvider } from './collapsible-header/CollapsibleProvider'
import { FIREBASE_DYNAMIC_LINK } from './constants/build'
import { GlobalLoader } from './kit/GlobalLoader'
import { MenuProvider } from './kit/menu/MenuProvider'
import { TooltipHost } from './kit/tooltip/TooltipHost'
import { DeepLinkService } from './links/DeepLinkService'
import type { Link } from './links/UI'
import { AuthDataListener } from './listeners/AuthDataListener'
import { Features } from './listeners/Features'
import { ForcedUpdate } from './listeners/ForcedUpdate'
import { Messages } from './listeners/Messages'
import { NetinfoSnackbar } from './listeners/NetinfoSnackbar'
import { Notifications } from './listeners/Notifications'
import { ProfileData } from './listeners/ProfileData'
import { Rewards } from './listeners/Rewards'
import { SplashScreen } from './listeners/SplashScreen'
import { UpdateFaTabsConfig } from './listeners/UpdateFaTabsConfig'
import { LocaleProvider } from './localization/LocaleProvider'
import { AppStack } from './navigation/AppStack'
import { TracableNativationController } from './navigation/TracableNativationController'
import { BrazeProvider } from './notifications/BrazeProvider'
import { AlertDialogProvider } from './overlays/AlertDialogProvider'
import { FeedbackProvider } from './overlays/FeedbackProvider'
import { ForceUpdateProvider } from './overlays/ForceUpdateProvider'
import { FullScreenLoading } from './overlays/FullScreenLoading'
import { GlobalAlertVimbleProvider } from './overlays/GlobalAlertVimbleProvider'
import { GlobalSnackbarProvider } from './overlays/GlobalSnackbarProvider'
import { GlobalToastProvider } from './overlays/GlobalToastProvider'
import { StoreProvider } from './stores/StoreProvider'
import { ThemeProvider } from './theme'

interface AppProps {
  initialState?: InitialState
  /** The link that opened the app. */
  initialDeepLink?: Link | null
}

/** What lives as long as the app. Each overlay is drawn above what stands inside its provider. */
export const App = ({ initialState, initialDeepLink }: AppProps) => (
  <StoreProvider>
    <AnalyticsProvider>
      <LocaleProvider>
        <ThemeProvider>
          <ForceUpdateProvider>
            <AlertDialogProvider>
              <MenuProvider>
                <GlobalSnackbarProvider>
                  <GlobalToastProvider>
                    <GlobalAlertVimbleProvider>
                      <FeedbackProvider>
                        <TooltipHost>
                          <BrazeProvider>
                            <GatewayProvider>
                              <CollapsibleProvider>
                                <FullScreenLoading>
                                  <TracableNativationController initialState={initialState}>
                                    <AppStack />
                                  </TracableNativationController>
                                </FullScreenLoading>
                                <NetinfoSnackbar />
                                <AuthDataListener />
                                <SplashScreen />
                                {FIREBASE_DYNAMIC_LINK === 'YES' && (
                                  <>
                                    <DeepLinkService.FirebaseDynamicLinks />
                                    <DeepLinkService.DeepLinks initialDeepLink={initialDeepLink} />
                                  </>
                                )}
                                <Notifications />
                              </CollapsibleProvider>
                            </GatewayProvider>
                          </BrazeProvider>
                        </TooltipHost>
                      </FeedbackProvider>
                    </GlobalAlertVimbleProvider>
                  </GlobalToastProvider>
                </GlobalSnackbarProvider>
              </MenuProvider>
              <GlobalLoader />
              <Features />
              <UpdateFaTabsConfig />
              <Messages />
              <RefreshToken />
              <Rewards />
              <ProfileData />
              <ForcedUpdate />
            </AlertDialogProvider>
          </ForceUpdateProvider>
        </ThemeProvider>
      </LocaleProvider>
    </AnalyticsProvider>
  </StoreProvider>
)

/*
 * Nests the app's providers around its navigation. The order matters, because a component can only
 * use the contexts of providers outside it: the store is available to everything here, while the
 * collapsible header's context reaches just the innermost part. `FullScreenLoading` wraps the
 * navigation alone; the network snackbar, the splash screen and `AppListeners` are its siblings.
 * The navigation state and the opening link take separate ways, the first to the navigation
 * controller and the second to `AppListeners`.
 */
import type { InitialState } from '@react-navigation/native'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { AnalyticsProvider } from '../base/analytics/AnalyticsProvider'
import { BrazeProvider } from '../features/notifications/BrazeProvider'
import { BottomSheetDestination } from '../kit/bottom-sheet/BottomSheetDestination'
import { Destination } from '../kit/bottom-sheet/Destination'
import { GatewayProvider } from '../kit/bottom-sheet/Gateway'
import { MenuProvider } from '../kit/menu/MenuProvider'
import { ThemeProvider } from '../kit/theme'
import { TooltipHost } from '../kit/tooltip/TooltipHost'
import { StoreProvider } from '../stores/StoreProvider'
import { CollapsibleProvider } from './collapsible-header/CollapsibleProvider'
import type { Link } from './links/UI'
import { NetinfoSnackbar } from './listeners/NetinfoSnackbar'
import { SplashScreen } from './listeners/SplashScreen'
import { LocaleProvider } from './localization/LocaleProvider'
import { AppStack } from './navigation/AppStack'
import { TracableNativationController } from './navigation/TracableNativationController'
import { AlertDialogProvider } from './overlays/AlertDialogProvider'
import { FeedbackProvider } from './overlays/FeedbackProvider'
import { ForceUpdateProvider } from './overlays/ForceUpdateProvider'
import { FullScreenLoading } from './overlays/FullScreenLoading'
import { GlobalAlertVimbleProvider } from './overlays/GlobalAlertVimbleProvider'
import { GlobalSnackbarProvider } from './overlays/GlobalSnackbarProvider'
import { GlobalToastProvider } from './overlays/GlobalToastProvider'

// Options for components that show nothing, such as listeners. The first screen doesn't wait for them.
const unseen = { isUnseen: true }
/**
 * Both listener components come from the same module, which is imported on demand and so doesn't
 * have to be evaluated before this one. This component is rendered inside the innermost provider,
 * so it can use the contexts of all of them.
 */
const AppListeners = lazyComponent(async () => (await import('./listeners/listeners')).AppListeners, undefined, unseen)
/**
 * Rendered beside `MenuProvider`, not inside it. The contexts of the store, the locale, the theme
 * and the alert dialogs are available there, but not those from the menu inwards, such as
 * snackbars and toasts. A listener that needs those belongs in `AppListeners`.
 */
const AgentListeners = lazyComponent(
  async () => (await import('./listeners/listeners')).AgentListeners,
  undefined,
  unseen
)

/**
 * The link may arrive after the first render: `KelvaroApp` begins with null and sets it once the
 * platform has answered. Whatever receives it must therefore react to a change and not just read
 * it on mounting.
 */
interface AppProps {
  initialState?: InitialState
  /** The link that opened the app. */
  initialDeepLink?: Link | null
}

/** Providers, overlays, screens and listeners of the app. An overlay appears above everything inside its provider. */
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
                                    <BottomSheetDestination destination={Destination.App} />
                                  </TracableNativationController>
                                </FullScreenLoading>
                                <NetinfoSnackbar />
                                <SplashScreen />
                                <AppListeners initialDeepLink={initialDeepLink} />
                              </CollapsibleProvider>
                            </GatewayProvider>
                          </BrazeProvider>
                        </TooltipHost>
                      </FeedbackProvider>
                    </GlobalAlertVimbleProvider>
                  </GlobalToastProvider>
                </GlobalSnackbarProvider>
              </MenuProvider>
              <AgentListeners />
            </AlertDialogProvider>
          </ForceUpdateProvider>
        </ThemeProvider>
      </LocaleProvider>
    </AnalyticsProvider>
  </StoreProvider>
)

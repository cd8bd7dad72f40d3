import { useListingsChanged } from '@core/host-bridge/useListingsChanged'
import { guardedScreen } from '@core/result-screens/ScreenGuard'
import { useNavigation, useRoute } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { Divider, Surface } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { type ComponentType, useCallback, useEffect, useState } from 'react'
import { type VERIFIED_LISTING, WEB_VIEW } from '../../base/constants/screenNames'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { Loader } from '../../kit/Loader'
import { MediaModalProvider } from '../../kit/media-menu/MediaModalProvider'
import { LoadFailure } from '../../kit/message/LoadFailure'
import { LoadingScreen } from '../../kit/navigation/LoadingScreen'
import { useStore } from '../../stores/StoreProvider'
import { useVLStatus, type VerifiedListingStatus } from '../my-listings/offers'
import { ScreenName } from './config'
import { VLDetail } from './screens/VLDetail'
import { VLIntroductionScreen } from './screens/VLIntroductionScreen'
import { VLVerificationScreen } from './screens/VLVerificationScreen'
import { screensOf } from './screensOf'
import { VLApplicationHeader } from './VLApplicationHeader'

const Stack = createNativeStackNavigator()
const WebPage = lazyComponent(async () => (await import('../web/offers')).WebScreen, LoadingScreen)

// biome-ignore lint/suspicious/noExplicitAny: all get the same props, and use what they need
const pages: Record<ScreenName, ComponentType<any>> = {
  [ScreenName.Introduction]: VLIntroductionScreen,
  [ScreenName.Verification]: VLVerificationScreen,
  [ScreenName.Detail]: VLDetail
}

/** Flow to have a listing verified. The status of the verification determines its screens. */
export const VerifiedListingStack = observer(() => {
  const { listingId } = useRoute<ScreenRoute<typeof VERIFIED_LISTING>>().params
  const { listings } = useStore()
  const navigation = useNavigation()
  const current = useVLStatus({ listingId })
  // Keeps the success message, even if the listing is reloaded meanwhile.
  const [successStatus, setSuccessStatus] = useState<VerifiedListingStatus>()
  const [hasLoadFailed, setLoadFailed] = useState(false)
  const status = successStatus ?? current

  const load = useCallback(async () => {
    setLoadFailed(false)
    await listings.fetchListing({ requestData: { listingId } })
    setLoadFailed(true)
  }, [listings, listingId])
  const isKnown = status !== undefined
  useEffect(() => {
    if (!isKnown) void load()
  }, [isKnown, load])

  // The agent may have edited or posted the listing, which can make a new application possible.
  useListingsChanged(() => void listings.reloadListing(listingId))

  const handleSuccess = (isShown: boolean) => {
    setSuccessStatus(isShown ? status : undefined)
    if (!isShown) void listings.reloadListing(listingId)
  }
  if (!status)
    return (
      <Surface backgroundColor="surface" style={{ flex: 1 }}>
        <VLApplicationHeader listingId={listingId} isFirst />
        <Divider />
        {hasLoadFailed ? (
          <LoadFailure testID="vl-listing" text="vl.not_read" onRetry={() => void load()} />
        ) : (
          <Loader id="vl-loader" />
        )}
      </Surface>
    )
  return (
    <Stack.Navigator screenLayout={guardedScreen} screenOptions={{ headerShown: false }}>
      {screensOf[status].map((name, index) => {
        const Page = pages[name]
        return (
          <Stack.Screen key={name} name={name}>
            {screen => (
              <MediaModalProvider>
                <Surface backgroundColor="surface" style={{ flex: 1 }}>
                  <VLApplicationHeader listingId={listingId} isFirst={index === 0} />
                  <Divider />
                  <Page {...screen} listingId={listingId} onSuccess={handleSuccess} onClose={navigation.goBack} />
                </Surface>
              </MediaModalProvider>
            )}
          </Stack.Screen>
        )
      })}
      <Stack.Screen name={WEB_VIEW} component={WebPage} />
    </Stack.Navigator>
  )
})

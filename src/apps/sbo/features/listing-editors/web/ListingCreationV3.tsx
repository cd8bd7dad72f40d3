import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { useAppContext } from '../../../base/app-context/AppContext'
import { referenceData } from '../../../base/codes/referenceData'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import type { LISTING_CREATION_V3 } from '../../../base/navigation/screenNames'
import { RootView } from '../../../kit/RootView'
import { ListingCreationV3IncognitoWebView } from './ListingCreationV3IncognitoWebView'

/** Shows the listing editor of Sembrio's website in a web view. */
export function ListingCreationV3() {
  const { id, step, statusCode } = useRoute<ScreenRoute<typeof LISTING_CREATION_V3>>().params ?? {}
  const { listingCreationV3Url } = useAppContext().urls
  useEffect(() => Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.listingCreationV3), [])

  const path = [id && `/${id}`, id && step && `#/${step}`].filter(Boolean).join('')
  return (
    <RootView enforcedBottomInset>
      <ListingCreationV3IncognitoWebView
        uri={listingCreationV3Url + path}
        isDraftListing={!id || statusCode === referenceData.statusCodes.draft}
      />
    </RootView>
  )
}

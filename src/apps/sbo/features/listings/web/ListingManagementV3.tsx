import { useAppContext } from '../../../base/app-context/AppContext'
import { translate } from '../../../base/texts/translate'
import { RootView } from '../../../kit/RootView'
import { SignedPage } from '../../../kit/web/SignedPage'

/** The agent's listings on a page of Sembrio's site. */
export function ListingManagementV3() {
  const { urls } = useAppContext()
  return (
    <RootView>
      <SignedPage address={urls.listingManagementV3Url} title={translate('my_listings_page')} />
    </RootView>
  )
}

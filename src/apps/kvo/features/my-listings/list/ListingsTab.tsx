import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { observer } from 'mobx-react-lite'
import { useStore } from '../../../stores/StoreProvider'
import { useGoodbyeSpotlight } from '../auto-repost/useGoodbyeSpotlight'
import { MyListingsScreen } from './MyListingsScreen'

const ListingManagementWebView = lazyComponent(
  async () => (await import('./web/ListingManagementWebView')).ListingManagementWebView
)

/** Some agents see a page of the portal instead of the app's own list. */
export const ListingsTab = observer(() => {
  const { isLMWebviewEnabled } = useStore().listingManagementWebview
  useGoodbyeSpotlight()
  return isLMWebviewEnabled ? <ListingManagementWebView /> : <MyListingsScreen />
})

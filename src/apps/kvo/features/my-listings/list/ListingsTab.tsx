import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { observer } from 'mobx-react-lite'
import { useStore } from '../../../stores/StoreProvider'
import { useGoodbyeSpotlight } from '../auto-repost/useGoodbyeSpotlight'
import { MyListingsScreen } from './MyListingsScreen'

const ListingManagementWebView = lazyComponent(
  async () => (await import('./web/ListingManagementWebView')).ListingManagementWebView
)

/** Shows the agent's listings, for some agents in a web view with the portal's page. */
export const ListingsTab = observer(() => {
  const { isLMWebviewEnabled } = useStore().listingManagementWebview
  useGoodbyeSpotlight()
  return isLMWebviewEnabled ? <ListingManagementWebView /> : <MyListingsScreen />
})

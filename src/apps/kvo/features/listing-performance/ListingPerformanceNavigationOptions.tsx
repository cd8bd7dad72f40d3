import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { useLocalize } from '../../base/contexts/useLocalize'
import { MainHeader } from '../../kit/header-options/MainHeader'
import type { ScreenOptions } from '../../kit/header-options/mainHeaderOptions'

const LpiHeader = lazyComponent(
  async () => (await import('./header/LpiHeader')).LpiHeader,
  () => <MainHeader options={{ title: useLocalize().formatMessage({ id: 'listing_performance.screen_title' }) }} />
)

export const ListingPerformanceNavigationOptions: ScreenOptions = () => ({
  headerShown: true,
  header: props => <LpiHeader {...props} />,
  gestureEnabled: false,
  animation: 'slide_from_bottom'
})

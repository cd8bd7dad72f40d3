import { late } from '@vimble/foundation/late'
import type { ScreenOptions } from '../../kit/header-options/mainHeaderOptions'

const LpiHeader = late(async () => (await import('./header/LpiHeader')).LpiHeader)

export const ListingPerformanceNavigationOptions: ScreenOptions = () => ({
  headerShown: true,
  header: props => <LpiHeader {...props} />,
  gestureEnabled: false,
  animation: 'slide_from_bottom'
})

import { useNavigation, useRoute } from '@react-navigation/native'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'

export interface ErrorListParams {
  headerTitle: string
  headerDescription: string
  actionButtonLabel: string
  data: { id: string; title?: string | null; description?: string | null; thumbnailUrl?: string }[]
  onDismissList: () => void
  /** They are listed for having been degraded, not for a failure. */
  degradedListing?: boolean
}

/** Listings to which something could not be done, with the reasons. */
export function ErrorList() {
  const { headerTitle } = useRoute<ScreenRoute<'ErrorList'>>().params
  return (
    <RootView>
      <Header navigation={useNavigation()} title={headerTitle} />
    </RootView>
  )
}

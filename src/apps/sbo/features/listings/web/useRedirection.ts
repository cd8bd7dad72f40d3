import { hasScreen, openScreen } from '../../../base/navigation/openScreen'
import type { RouteName } from '../../../base/navigation/Routes'
import {
  LEAD_MANAGEMENT,
  LISTING_CREATION,
  LISTING_CREATION_STEP1,
  LISTING_CREATION_STEP2
} from '../../../base/navigation/screenNames'
import { useOpenTab } from '../../../base/navigation/useOpenTab'
import { useOpenListingCreation } from '../../../stores/listing-creation/useOpenListingCreation'
import { useSharedEditor } from '../../../stores/listing-editor/useSharedEditor'
import { type OverviewScreen, useOpenOverview } from '../../../stores/listings/useOpenOverview'
import { useUser } from '../../../stores/user/useUser'
import { getRedirectionConfig } from './getRedirectionConfig'
import { readRedirection } from './readRedirection'

/** Returns a function that opens the screen requested by the page, if the app has it. */
export function useRedirection() {
  const { user } = useUser()
  const openOverview = useOpenOverview()
  const openEditor = useSharedEditor()
  const openNewer = useOpenListingCreation()
  const openTab = useOpenTab()
  return (message: string) => {
    const { key = '', payload = {} } = readRedirection(message) ?? {}
    const config = getRedirectionConfig(payload, user)
    const { page, params } = (Object.hasOwn(config, key) && config[key]) || {}
    if (!page || !hasScreen(page)) return
    if (page === LISTING_CREATION) {
      openEditor?.(params?.id === undefined ? undefined : String(params.id), params?.id ? 'Details' : undefined)
    } else if (page === LISTING_CREATION_STEP1) openNewer(payload.id ? { listingId: String(payload.id) } : undefined)
    else if (page === LISTING_CREATION_STEP2) {
      if (payload.id) openNewer({ listingId: String(payload.id), isEdit: true, step: 'Step2' })
    } else if (page === 'Listing') {
      const { id, listingTitle } = payload
      if (id) openOverview({ id, title: listingTitle, screen: params?.screen as OverviewScreen })
    } else if (page === LEAD_MANAGEMENT) openTab(page, params)
    else openScreen(page as RouteName, params as never)
  }
}

import { Screen } from '@feature/listing-creation/flow/Screen'
import { when } from 'mobx'
import { ListingVersion } from '../../base/constants/listingCard'
import {
  EDIT_LISTING,
  EDIT_LISTING_LOCATION,
  EDIT_LISTING_SUMMARY,
  LISTING_CREATION
} from '../../base/constants/screenNames'
import root from '../../stores/AppStore'
import { getListing } from '../../stores/listings/fetchListing'
import { openURL } from '../links/openURL'
import { hasNativeEditor, nativeEditorFlags } from './newestEditor'

/** How long a link waits for the feature flags, in ms. Opening the editor any later would interrupt the agent. */
const maxWait = 60_000

/** Whether a listing was made in the newer editor. Older listings still open in the older editor while both exist. */
async function isNewerListing(id: string): Promise<boolean> {
  const listing = await getListing(id, root.appState.locale).catch(() => undefined)
  return listing ? listing.version === ListingVersion.V3 : hasNativeEditor(root)
}

/** Opens the listing editor for a listing, or for a new one. Waits for the feature flags if they haven't loaded yet. */
export function openEditorByLink(id?: string): void {
  // IDs are numbers. Anything else would open a new listing.
  if (id && !/^\d+$/.test(id)) return
  const { signInCount } = root.auth
  const deadline = Date.now() + maxWait
  when(
    () => !root.features.status.loading,
    async () => {
      const { 'lcv3-native': hasNative, 'lcv2-sunset-app': hasOnlyNative } = root.features.data
      const hasBoth = hasNative && !hasOnlyNative
      const isNative = id ? (hasBoth ? await isNewerListing(id) : hasNative) : hasNativeEditor(root)
      if (signInCount !== root.auth.signInCount || Date.now() > deadline) return
      if (isNative) {
        openURL(LISTING_CREATION, { ...(id && { id: Number(id), screen: Screen.Details }), ...nativeEditorFlags(root) })
      } else if (id) openURL(EDIT_LISTING, { route: EDIT_LISTING_SUMMARY, listing: { id } })
      else openURL(EDIT_LISTING, { route: EDIT_LISTING_LOCATION })
    }
  )
}

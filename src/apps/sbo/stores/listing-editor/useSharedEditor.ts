import { openEditor } from '../../base/navigation/openScreen'
import type { Routes } from '../../base/navigation/Routes'
import { LISTING_CREATION } from '../../base/navigation/screenNames'
import { useFeatureToggle } from '../flags/useFeatureToggle'
import { useUser } from '../user/useUser'

export type SharedEditorScreen = NonNullable<Routes[typeof LISTING_CREATION]>['screen']

/**
 * Returns a function that opens the listing editor shared with Kelvaro, or undefined if the agent doesn't have it.
 * Without an ID, the function starts a new listing.
 */
export function useSharedEditor(): ((listingId?: string | null, screen?: SharedEditorScreen) => void) | undefined {
  const { isListingCreationV3App, isUnifiedAdProductAppEnabled, isNkvPackageAppEnabled } =
    useUser().user?.featureToggle ?? {}
  const { lcv2ProjectPhotosAppSbo } = useFeatureToggle().featureFlag ?? {}
  if (!isListingCreationV3App) return undefined
  return (listingId, screen) =>
    openEditor(LISTING_CREATION, {
      id: listingId ? Number.parseInt(listingId, 10) : undefined,
      screen,
      lcv2ProjectPhotosAppSboEnabled: Boolean(lcv2ProjectPhotosAppSbo),
      unifiedAdProductAppEnabled: isUnifiedAdProductAppEnabled === true,
      nkvPackageAppEnabled: isNkvPackageAppEnabled === true
    })
}

import { openScreen } from '../../base/navigation/openScreen'
import type { Routes } from '../../base/navigation/Routes'
import { LISTING_CREATION } from '../../base/navigation/screenNames'
import { useFeatureToggle } from '../flags/useFeatureToggle'
import { useUser } from '../user/useUser'

export type SharedEditorScreen = NonNullable<Routes[typeof LISTING_CREATION]>['screen']

/** Opens the editor that both marketplaces share, for a listing or for a new one. Not every agent has it. */
export function useSharedEditor(): ((listingId?: string | null, screen?: SharedEditorScreen) => void) | undefined {
  const { isListingCreationV3App, isUnifiedAdProductAppEnabled, isNkvPackageAppEnabled } =
    useUser().user?.featureToggle ?? {}
  const { lcv2ProjectPhotosAppSbo } = useFeatureToggle().featureFlag ?? {}
  if (!isListingCreationV3App) return undefined
  return (listingId, screen) =>
    openScreen(LISTING_CREATION, {
      id: listingId ? Number.parseInt(listingId, 10) : undefined,
      screen,
      lcv2ProjectPhotosAppSboEnabled: Boolean(lcv2ProjectPhotosAppSbo),
      unifiedAdProductAppEnabled: isUnifiedAdProductAppEnabled === true,
      nkvPackageAppEnabled: isNkvPackageAppEnabled === true
    })
}

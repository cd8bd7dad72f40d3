import type { Listing } from '../../../stores/listings/Listing'

export interface SectionProps {
  listing: Listing
  /** Missing for agents who have no editor for the listing. */
  onPressEdit?: () => void
}

/** Every section's button for changing it. A listing whose time for details is over needs those first. */
export const editButtonOf = ({ listing: { requestorListingPermission, extension }, onPressEdit }: SectionProps) => ({
  onPressEdit,
  showEditButton: Boolean(onPressEdit && requestorListingPermission?.canEditListing),
  disabled: Boolean(extension?.isMigrationUpdateRequired && !extension.isWithinMigrationGracePeriod)
})

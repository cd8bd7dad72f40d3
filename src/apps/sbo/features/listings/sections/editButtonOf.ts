import type { Listing } from '../../../stores/listings/Listing'

export interface SectionProps {
  listing: Listing
  /** Undefined if no listing editor is available for the listing. */
  onPressEdit?: () => void
}

/**
 * Returns the props of a section's edit button. Disables the button if the listing still lacks required details after
 * the grace period.
 */
export const editButtonOf = ({ listing: { requestorListingPermission, extension }, onPressEdit }: SectionProps) => ({
  onPressEdit,
  showEditButton: Boolean(onPressEdit && requestorListingPermission?.canEditListing),
  disabled: Boolean(extension?.isMigrationUpdateRequired && !extension.isWithinMigrationGracePeriod)
})

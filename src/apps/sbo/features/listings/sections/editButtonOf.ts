import type { Listing } from '../../../stores/listings/Listing'

export interface SectionProps {
  listing: Listing
  /** Missing for agents who have no editor for the listing. */
  onPressEdit?: () => void
}

/** Returns the props of a section's edit button. Disabled after the grace period, until missing details are added. */
export const editButtonOf = ({ listing: { requestorListingPermission, extension }, onPressEdit }: SectionProps) => ({
  onPressEdit,
  showEditButton: Boolean(onPressEdit && requestorListingPermission?.canEditListing),
  disabled: Boolean(extension?.isMigrationUpdateRequired && !extension.isWithinMigrationGracePeriod)
})

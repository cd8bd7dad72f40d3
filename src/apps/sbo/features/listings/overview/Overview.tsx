import { ScrollView, StyleSheet } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { isLCv3Listing } from '../../../base/listing-labels/listingLabels'
import type { Listing } from '../../../stores/listings/Listing'
import type { ListingActions } from '../actions/useListingActions'
import { useSharedEditor } from '../actions/useSharedEditor'
import { AdditionalDetails } from '../sections/AdditionalDetails'
import { DescriptionAndMedia } from '../sections/DescriptionAndMedia'
import { FeaturesDescription } from '../sections/FeaturesDescription'
import { ListingCTAButtons } from '../sections/ListingCTAButtons'
import { ListingDetails } from '../sections/ListingDetails'
import { ListingStanding } from '../sections/ListingStanding'
import { MessageBoxGroup } from '../sections/MessageBoxGroup'
import { PropertyDetails } from '../sections/PropertyDetails'
import { TenancyRules } from '../sections/TenancyRules'
import { TenureTitleOccupancy } from '../sections/TenureTitleOccupancy'
import { ListingTop } from './ListingTop'

const { rent } = referenceData.channelCodes

interface OverviewProps {
  listing: Listing
  actions: ListingActions
}

/** All that is known of a listing. */
export function Overview({ listing, actions }: OverviewProps) {
  const openEditor = useSharedEditor()
  const onPressEdit = openEditor && (() => openEditor(listing.id, 'Details'))
  const canUpdate = listing.requestorListingPermission?.canEditListing === true
  const section = { listing, onPressEdit }
  return (
    <ScrollView style={styles.page}>
      <MessageBoxGroup
        isMigrationUpdateRequired={listing.extension?.isMigrationUpdateRequired}
        gracePeriodProps={onPressEdit && canUpdate ? { updateAction: onPressEdit } : undefined}
        showSuccessDuplicateBox={actions.duplicatedListingId !== undefined}
        dismissContainer={actions.dismissContainer}
        goToDuplicatedDraftListing={actions.goToDuplicatedDraftListing}
      />
      <ListingTop listing={listing} onPressEdit={openEditor && (() => openEditor(listing.id, 'Location'))} />
      <ListingCTAButtons
        listing={listing}
        onReAdvertisePress={() => actions.onAction('readvertise', listing)}
        onUpgradepress={() => actions.onAction('upgrade', listing)}
      />
      <ListingStanding listing={listing} />
      <ListingDetails {...section} />
      <PropertyDetails {...section} />
      <FeaturesDescription listing={listing} />
      <AdditionalDetails {...section} />
      <TenureTitleOccupancy {...section} />
      {isLCv3Listing(listing) && listing.channel?.code === rent ? <TenancyRules {...section} /> : null}
      <DescriptionAndMedia {...section} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })

import { ScrollView, StyleSheet } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { isLCv3Listing } from '../../../base/listing-labels/listingLabels'
import { type ListingPart, useEditors } from '../../../stores/listing-editor/useEditors'
import type { Listing } from '../../../stores/listings/Listing'
import type { ListingActions } from '../actions/useListingActions'
import { AdditionalDetails } from '../sections/AdditionalDetails'
import { DescriptionAndMedia } from '../sections/DescriptionAndMedia'
import { FeaturesDescription } from '../sections/FeaturesDescription'
import { ListingCTAButtons } from '../sections/ListingCTAButtons'
import { ListingDetails } from '../sections/ListingDetails'
import { ListingStatusSection } from '../sections/ListingStatusSection'
import { MessageBoxGroup } from '../sections/MessageBoxGroup'
import { PropertyDetails } from '../sections/PropertyDetails'
import { TenancyRules } from '../sections/TenancyRules'
import { TenureTitleOccupancy } from '../sections/TenureTitleOccupancy'
import { ListingTop } from './ListingTop'
import { logEdit } from './useEditedEvent'

const { rent } = referenceData.channelCodes

interface OverviewProps {
  listing: Listing
  actions: ListingActions
}

/** Shows everything about a listing. */
export function Overview({ listing, actions }: OverviewProps) {
  const { editListing, updateListing } = useEditors()
  const canUpdate = listing.requestorListingPermission?.canEditListing === true
  const edit = (part: ListingPart) => {
    const step = editListing(listing, part)
    if (step) logEdit('intent', step, listing)
  }
  const section = (part: ListingPart) => ({ listing, onPressEdit: () => edit(part) })
  const { isMigrationUpdateRequired, isWithinMigrationGracePeriod } = listing.extension ?? {}
  return (
    <ScrollView style={styles.page}>
      <MessageBoxGroup
        gracePeriodProps={
          isMigrationUpdateRequired
            ? {
                updateAction: canUpdate ? () => updateListing(listing) : undefined,
                isOver: !isWithinMigrationGracePeriod
              }
            : undefined
        }
        showSuccessDuplicateBox={actions.duplicatedListingId !== undefined}
        dismissContainer={actions.dismissContainer}
        goToDuplicatedDraftListing={actions.goToDuplicatedDraftListing}
      />
      <ListingTop {...section('location')} />
      <ListingCTAButtons
        listing={listing}
        onReAdvertisePress={() => actions.onAction('readvertise', listing)}
        onUpgradepress={() => actions.onAction('upgrade', listing)}
      />
      <ListingStatusSection listing={listing} />
      <ListingDetails {...section('type')} />
      <PropertyDetails {...section('details')} />
      <FeaturesDescription listing={listing} />
      <AdditionalDetails {...section('additional')} />
      <TenureTitleOccupancy {...section('tenure')} />
      {isLCv3Listing(listing) && listing.channel?.code === rent ? <TenancyRules {...section('additional')} /> : null}
      <DescriptionAndMedia {...section('description')} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })

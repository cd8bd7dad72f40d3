import { get } from '../../../base/listing-labels/get'
import { displayBoolValue } from '../../../base/listing-labels/listingLabels'
import { translate } from '../../../base/texts/translate'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { editButtonOf, type SectionProps } from './editButtonOf'
import { ListingSection } from './ListingSection'
import { TwoColumnList } from './TwoColumnList'

export function TenureTitleOccupancy(props: SectionProps) {
  const { listing } = props
  const { listingCreationV3 } = useFeatureToggle().featureFlag ?? {}
  return (
    <ListingSection
      title={translate(listingCreationV3 ? 'tenure_title' : 'tenure_title_occupancy')}
      {...editButtonOf(props)}
    >
      <TwoColumnList
        data={[
          { label: translate('other_details_tenure'), value: get(listing, 'tenure.description') },
          { label: translate('other_details_title_type'), value: get(listing, 'extension.titleType.description') },
          {
            label: translate('other_details_land_title_type'),
            value: get(listing, 'extension.landTitleType.description')
          },
          !listingCreationV3 && {
            label: translate('other_details_occupancy_status'),
            value: get(listing, 'extension.occupancies.description')
          },
          { label: translate('bumi_lot'), value: displayBoolValue(listing.extension?.isBumiLot, true) }
        ]}
      />
    </ListingSection>
  )
}

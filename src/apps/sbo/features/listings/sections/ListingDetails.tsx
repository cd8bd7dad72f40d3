import { get } from '../../../base/listing-labels/get'
import { translate } from '../../../base/texts/translate'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { editButtonOf, type SectionProps } from './editButtonOf'
import { ListingSection } from './ListingSection'
import { statusPropsOf } from './statusPropsOf'
import { TwoColumnList } from './TwoColumnList'
import { termsOf } from './termsOf'

/** Shows the details that agents enter in the first step of the older listing editor. */
export function ListingDetails(props: SectionProps) {
  const { listing } = props
  if (useFeatureToggle().featureFlag?.newListingCreation) return null
  return (
    <ListingSection title={translate('listing_details')} {...editButtonOf(props)}>
      <TwoColumnList
        {...statusPropsOf(listing)}
        data={[
          { label: translate('listing_type'), value: get(listing, 'channel.description') },
          { label: translate('category_type'), value: get(listing, 'propertyCategoryType.description') },
          { label: translate('property_group_type'), value: get(listing, 'propertyGroupType.description') },
          { label: translate('edit_listing_property_type'), value: get(listing, 'propertyType.description') },
          ...termsOf(listing)
        ]}
      />
    </ListingSection>
  )
}

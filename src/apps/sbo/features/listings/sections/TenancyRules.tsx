import { get } from '../../../base/listing-labels/get'
import { displayBoolValue } from '../../../base/listing-labels/listingLabels'
import { translate } from '../../../base/texts/translate'
import { editButtonOf, type SectionProps } from './editButtonOf'
import { ListingSection } from './ListingSection'
import { TwoColumnList } from './TwoColumnList'

/** Returns "Yes" or "No", or a dash for unanswered questions. */
const yesOrNo = (flag?: boolean | null) => displayBoolValue(flag, true)

export function TenancyRules(props: SectionProps) {
  const { listing } = props
  const { isOwnerStaying, isPetAllowed, isWifiIncluded, isUtilityIncluded, isVisitorAllowed } = listing.extension ?? {}
  return (
    <ListingSection title={translate('tenancy_rules')} {...editButtonOf(props)}>
      <TwoColumnList
        data={[
          { label: translate('maximum_tenant'), value: String(get(listing, 'extension.maximumTenant')) },
          {
            label: translate('allowed_tenant_gender'),
            value: get(listing, 'extension.allowedTenantGender.description')
          },
          { label: translate('is_owner_staying'), value: yesOrNo(isOwnerStaying) },
          { label: translate('cooking_rule'), value: get(listing, 'extension.cookingRule.description') },
          { label: translate('is_pet_allowed'), value: yesOrNo(isPetAllowed) },
          { label: translate('is_wifi_included'), value: yesOrNo(isWifiIncluded) },
          { label: translate('is_utility_included'), value: yesOrNo(isUtilityIncluded) },
          { label: translate('is_visitor_allowed'), value: yesOrNo(isVisitorAllowed) }
        ]}
      />
    </ListingSection>
  )
}

import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { detailsMember } from '../../../fields/unit-details/detailsUIAtom'
import { cookingRuleAtom, tenantGenderAtom } from '../../../fields/unit-details/options'
import * as tenancy from '../../../fields/unit-details/tenancyAtoms'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { ChipsField } from '../controls/ChipsField'
import { CounterField } from '../controls/CounterField'
import { Section } from '../controls/Section'
import { YesNoChipsField } from '../controls/YesNoChipsField'

const MaxTenantComponent = () => (
  <CounterField
    id="test-max-tenants"
    label="maximum_number_of_tenants"
    fieldName={FieldName.UnitDetailsMaxTenants}
    fieldKey={ListingEditPermissionsKey.MaximumTenants}
    valueAtom={detailsMember('maxTenant')}
    setAtom={tenancy.setMaxTenantActionAtom}
    min={1}
    max={9}
    check={{ scrollKey: 'maxTenant', validationResultAtom: tenancy.validateMaxTenantResultAtom }}
  />
)

const TenantGenderComponent = () => (
  <ChipsField
    id="test-tenant-gender"
    label="tenant_gender"
    fieldName={FieldName.UnitDetailsTenantGender}
    valueAtom={draftFieldFamily('unitDetailsTenantGender')}
    optionsAtom={tenantGenderAtom}
    setAtom={tenancy.setTenantGenderActionAtom}
    check={{ scrollKey: 'tenantGender', validationResultAtom: tenancy.validateTenantGenderResultAtom }}
  />
)

const OwnerStayComponent = () => (
  <YesNoChipsField
    id="test-owner-stay"
    label="owner_stay_title"
    isOptional
    fieldName={FieldName.UnitDetailsOwnerStays}
    fieldKey={ListingEditPermissionsKey.OwnerStayUnit}
    valueAtom={detailsMember('isOwnerStaying')}
    setAtom={tenancy.setOwnerStayActionAtom}
  />
)

const CookingRuleComponent = () => (
  <ChipsField
    id="test-cooking-rule"
    label="cooking_rule"
    isOptional
    fieldName={FieldName.UnitDetailsCookingType}
    valueAtom={draftFieldFamily('unitDetailsCookingType')}
    optionsAtom={cookingRuleAtom}
    setAtom={tenancy.setCookingRuleActionAtom}
  />
)

const PetAllowedComponent = () => (
  <YesNoChipsField
    id="test-allow-pets"
    label="are_pet_allowed"
    isOptional
    fieldName={FieldName.UnitDetailsPetFriendly}
    fieldKey={ListingEditPermissionsKey.PetsAllowed}
    valueAtom={detailsMember('arePetsAllowed')}
    setAtom={tenancy.setPetAllowedActionAtom}
  />
)

const WifiIncludedComponent = () => (
  <YesNoChipsField
    id="test-wifi-included"
    label="is_wifi_included"
    isOptional
    fieldName={FieldName.UnitDetailsWifiIncluded}
    fieldKey={ListingEditPermissionsKey.WifiIncluded}
    valueAtom={detailsMember('isWifiIncluded')}
    setAtom={tenancy.setWifiIncludedActionAtom}
  />
)

const UtilitiesIncludedComponent = () => (
  <YesNoChipsField
    id="test-utilities-included"
    label="are_utilities_included"
    isOptional
    fieldName={FieldName.UnitDetailsUtilitiesIncluded}
    fieldKey={ListingEditPermissionsKey.UtilitiesIncluded}
    valueAtom={detailsMember('areUtilitiesIncluded')}
    setAtom={tenancy.setUtilitiesIncludedActionAtom}
  />
)

const VisitorsAllowedComponent = () => (
  <YesNoChipsField
    id="test-visitors-allowed"
    label="are_visitor_allowed"
    isOptional
    fieldName={FieldName.UnitDetailsVisitorsAllowed}
    fieldKey={ListingEditPermissionsKey.VisitorsAllowed}
    valueAtom={detailsMember('areVisitorsAllowed')}
    setAtom={tenancy.setVisitorsAllowedActionAtom}
  />
)

export const TenancyRules = () => (
  <Section when={detailsMember('isTenancyVisible')} title="tenancy_rules">
    <MaxTenantComponent />
    <TenantGenderComponent />
    <OwnerStayComponent />
    <CookingRuleComponent />
    <PetAllowedComponent />
    <WifiIncludedComponent />
    <UtilitiesIncludedComponent />
    <VisitorsAllowedComponent />
  </Section>
)

import { FieldName } from '@core/database/FieldName'
import { setTenantEligibilityActionAtom } from '../../../fields/unit-details/tenancyAtoms'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { YesNoChipsField } from '../controls/YesNoChipsField'

/** Asks whether tenants of every background are welcome. */
export const TenantEligibilityComponent = () => (
  <YesNoChipsField
    id="test-tenant-eligibility"
    label="tenant_eligibility"
    isSection
    isOptional
    description="tenant_eligibility_description"
    fieldName={FieldName.UnitDetailsTenantEligibility}
    valueAtom={draftFieldFamily('unitDetailsTenantEligibility')}
    setAtom={setTenantEligibilityActionAtom}
  />
)

import { FieldName } from '@core/database/FieldName'
import { setTenantEligibilityActionAtom } from '../../../fields/unit-details/tenancyAtoms'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { fieldVisibiltyFamily } from '../../../flow/visibilityAtoms'
import { Shown } from '../controls/Shown'
import { YesNoChipsField } from '../controls/YesNoChipsField'

/** Whether tenants of every background are welcome. */
export const TenantEligibilityComponent = () => (
  <Shown when={fieldVisibiltyFamily(FieldName.UnitDetailsTenantEligibility)}>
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
  </Shown>
)

import { FieldName } from '@core/database/FieldName'
import { Loading } from '@core/results/Result'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { Alert } from '@vimble/packages/listing-creation/Alert'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { isProjectVerifiedAtom } from '../../../fields/location/isProjectVerifiedAtom'
import { getPostalCodeMaxLength } from '../../../fields/location/postalCode'
import * as postalCodes from '../../../fields/location/postalCodeAtoms'
import { projectDetailsResultAtom, retryProjectDetailsActionAtom } from '../../../fields/location/projectDetailsAtoms'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { useTexts } from '../../../texts/useTexts'
import { SelectEntry } from '../controls/SelectEntry'
import { TextEntry } from '../controls/TextEntry'

const addressesResultAtom = atom(get => get(projectDetailsResultAtom) ?? Loading)

const check = { scrollKey: 'postalCode', validationResultAtom: postalCodes.validatePostalCodeResultAtom }

/**
 * Field for the postal code. For a project from the search, the agent selects one of its addresses instead, so that the
 * postal code always matches the location.
 */
export function PostalCode() {
  const { isFieldVisible } = useAtomValue(postalCodes.postalCodeAtom)
  const hasProject = useAtomValue(isProjectVerifiedAtom)
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.PostalCode,
    fieldKey: ListingEditPermissionsKey.PostalCode
  })
  if (!isFieldVisible) return null
  return hasProject ? <ProjectAddress isEditable={isEditable} /> : <EnteredPostalCode isEditable={isEditable} />
}

function ProjectAddress({ isEditable }: { isEditable: boolean }) {
  const t = useTexts()
  const { value } = useAtomValue(postalCodes.postalCodeAtom)
  const options = useAtomValue(postalCodes.postalCodeOptionsAtom)
  const selected = useAtomValue(postalCodes.selectedAddressAtom)
  const store = useSetAtom(postalCodes.selectAddressActionAtom)
  const retry = useSetAtom(retryProjectDetailsActionAtom)
  return (
    <>
      <SelectEntry
        id="test-postal-code"
        label="location_postal_code_title"
        choices={options}
        value={selected?.id ?? null}
        displayValue={selected?.name ?? value}
        onSelect={store}
        isEditable={isEditable}
        check={check}
        loading={{ resultAtom: addressesResultAtom, retry }}
      />
      {isEditable && options.length > 1 && (
        <Alert color="gray">
          <Alert.Icon />
          <Alert.Layout>
            <Alert.Layout.Title>{t('location_postal_code_alert_title')}</Alert.Layout.Title>
            <Alert.Layout.BodyText numberOfLines={undefined}>
              {t('location_postal_code_alert_description')}
            </Alert.Layout.BodyText>
          </Alert.Layout>
        </Alert>
      )}
    </>
  )
}

function EnteredPostalCode({ isEditable }: { isEditable: boolean }) {
  const t = useTexts()
  const digits = getPostalCodeMaxLength(useAtomValue(postalCodes.postalCodeAtom).buildProfile)
  return (
    <TextEntry
      id="test-postal-code"
      label="location_postal_code_title"
      isOptional
      placeholder="location_postal_code_placeholder"
      valueAtom={postalCodes.postalCodeAtom}
      setAtom={postalCodes.setPostalCodeActionAtom}
      isEditable={isEditable}
      inputMode="numeric"
      maxLength={digits}
      check={check}
      errorText={() => t('location_postal_code_error', { digits })}
    />
  )
}

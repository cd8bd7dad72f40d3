import { View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { getContactNumber, getCustomerCareEmail } from '../../../../kit/support/contacts'
import { ErrorAlert } from '../../frame/ErrorAlert'
import { useStoreValue } from '../../store/useLcv3Store'
import type { FieldProps } from '../../tables/FieldConfig'
import { isEmpty } from '../isEmpty'
import { useField } from '../useField'
import { useOnFocus } from '../useOnFocus'
import { sanitiseInput } from './sanitiseInput'
import { TextEntry } from './TextEntry'
import { useApiValidation } from './useApiValidation'

/** Input for the postal code of a building that isn't in the project database. Looks up the code to verify it. */
export function PostalCodeInput({ data }: FieldProps) {
  const { formatMessage } = useLocalize()
  const field = useField<string>(data)
  const { value, change, validationError } = field
  const focus = useOnFocus()
  const hasPosition = useStoreValue('listing.data.location.latitude') !== null
  const isComplete = value?.length === data.children?.[0]?.props?.maxLength
  // Skip the check if the position is known, because the code is verified then. Another lookup would fail offline.
  const isOn = !hasPosition && !isEmpty(value) && !validationError.hasError && (isComplete || !focus.isFocused)
  const apiError = useApiValidation(field, { isOn })
  return (
    <View style={{ gap: 12 }}>
      <TextEntry
        field={field}
        focus={focus}
        inputMode="numeric"
        value={value ?? ''}
        onChangeText={text => change(sanitiseInput(text, 'integer'))}
      />
      {apiError?.hasError && (
        <ErrorAlert
          color="red"
          showPrefixIcon
          heading={formatMessage({ id: 'listing_fields.postal_code.unknown' })}
          description={formatMessage(
            { id: 'listing_fields.postal_code.help' },
            { number: getContactNumber(), email: getCustomerCareEmail() }
          )}
          dataAutomationId={`${data.dataAutomationId}-alert`}
        />
      )}
    </View>
  )
}

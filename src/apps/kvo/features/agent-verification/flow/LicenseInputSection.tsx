/*
 * Lets the agent pick a licence type and enter the licence's number, both kept in the
 * agentVerification store and not in local state. The type decides the required length, and a
 * number goes through sanitizeInput with that length before it is stored, whether the text or the
 * type changed. Nothing is looked up here: submitting from the keyboard calls onSubmit, and the
 * store's error is printed under the field.
 */
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { LicenseTypeLengthMap } from '../../../base/constants/agentVerification'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { ErrorText } from '../../../kit/message/ErrorText'
import { useStore } from '../../../stores/StoreProvider'
import { licenseTypes } from './constants'
import { LicenseTypeDropdown } from './LicenseTypeDropdown'
import { sanitizeInput } from './sanitizeInput'
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds'

const ids = VERIFIED_AGENTS_VIEWS_IDS.LICENSE_VERIFICATION

interface LicenseInputSectionProps {
  /**
   * Marks the number field as wrong. It is separate from the store's `error`, which is still
   * printed below when the licence was accepted but sending the code failed.
   */
  isRefused: boolean
  onSubmit: () => void
}

export const LicenseInputSection = observer(({ isRefused, onSubmit }: LicenseInputSectionProps) => {
  const { agentVerification: verification } = useStore()
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { licenseType, licenseNumber, error } = verification
  // Read on each render, so the hint and the limit for typed text follow a change of type.
  const length = LicenseTypeLengthMap[licenseType]
  return (
    <View style={{ gap: spacing('x3') }}>
      <Text testID={ids.TITLE_TEXT} role="heading" typography="title/xs">
        {formatMessage({ id: 'agent_verification_modal.license_step.title' })}
      </Text>
      <Text testID={ids.DESCRIPTION_TEXT} typography="body/s">
        {formatMessage({ id: 'agent_verification_modal.license_step.description' })}
      </Text>
      <LicenseTypeDropdown
        label={formatMessage({ id: 'agent_verification_modal.license_step.license_dropdown.label' })}
        placeholder={formatMessage({ id: 'agent_verification_modal.license_step.license_dropdown.placeholder' })}
        selectedValue={licenseTypes.find(({ id }) => id === licenseType)?.title ?? ''}
        onSelect={type => {
          // `length` still belongs to the old type here, so the new type's own length is looked
          // up. `licenseNumber` is the value from the last render, so the number typed so far is
          // carried over whatever setLicenseType does to the stored one.
          verification.setLicenseType(type)
          verification.setLicenseNumber(sanitizeInput(licenseNumber, LicenseTypeLengthMap[type]))
        }}
      />
      <TextField error={isRefused}>
        <TextField.TitleLayout.Title>
          {formatMessage({ id: 'agent_verification_modal.license_step.number.label' })}
        </TextField.TitleLayout.Title>
        <TextField.InputLayout>
          <TextField.InputLayout.Text>{licenseType}</TextField.InputLayout.Text>
          <TextField.InputLayout.Input
            testID={ids.INPUT_FIELD}
            value={licenseNumber}
            inputMode="numeric"
            isFiltered
            enterKeyHint="search"
            onChangeText={text => verification.setLicenseNumber(sanitizeInput(text, length))}
            onSubmitEditing={onSubmit}
          />
        </TextField.InputLayout>
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText testID={ids.INFO_TEXT}>
            {formatMessage({ id: 'agent_verification_modal.license_step.number.hint' }, { count: length })}
          </TextField.HelperLayout.HelpText>
        </TextField.HelperLayout>
      </TextField>
      <ErrorText testID={ids.ERROR_TEXT}>{error}</ErrorText>
    </View>
  )
})

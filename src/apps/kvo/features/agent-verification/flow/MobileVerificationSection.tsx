/*
 * Shows the masked mobile number from the store in a field that can't be edited. The field has
 * three states: a spinner during the look-up, the number after a successful one, and a placeholder
 * otherwise.
 */
import { Spinner, Text, useVimble } from '@vimble/packages/kelvaro'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { getCountryCode } from '../../../base/constants/countries'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'

/** Shows where the code will be sent: the mobile number that the register has for the licence. */
export const MobileVerificationSection = observer(({ error }: { error?: string }) => {
  // `isOtpSent` also drives the spinner of the send button, so loading without it means that the
  // licence is being looked up. While a code is being sent, the number stays visible.
  const { isLoading, isOtpSent, maskMobileNumber } = useStore().agentVerification
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const title = formatMessage({ id: 'agent_verification_modal.license_step.mobile_section.title' })
  // A missing error and an empty one both count as none. Without a number the whole value is left
  // empty, because the country code alone would hide the placeholder.
  const isShown = !error && maskMobileNumber !== ''
  return (
    <View style={{ gap: spacing('x2') }}>
      <Text typography="label/s">{title}</Text>
      <Text typography="body/xs" color="text/active/secondary">
        {formatMessage({ id: 'agent_verification_modal.license_step.mobile_section.description' })}
      </Text>
      {isLoading && !isOtpSent ? (
        <View style={{ alignItems: 'center', gap: spacing('x2') }}>
          <Spinner />
          <Text typography="body/xs">
            {formatMessage({ id: 'agent_verification_modal.license_step.mobile_section.loader' })}
          </Text>
        </View>
      ) : (
        <TextField disabled>
          <TextField.InputLayout style={{ minHeight: 48 }}>
            <TextField.InputLayout.Input
              aria-label={title}
              editable={false}
              value={isShown ? `${getCountryCode()} ${maskMobileNumber}` : ''}
              placeholder={formatMessage({ id: 'agent_verification_modal.license_step.mobile_placeholder' })}
            />
          </TextField.InputLayout>
        </TextField>
      )}
    </View>
  )
})

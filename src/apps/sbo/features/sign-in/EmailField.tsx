import type { TextInputProps } from 'react-native'
import type { TextId } from '../../base/texts/Texts'
import { translate } from '../../base/texts/translate'
import { TextField } from '../../kit/form/TextField'

interface EmailFieldProps extends Pick<TextInputProps, 'onChangeText' | 'onSubmitEditing' | 'enterKeyHint'> {
  value: string
  problem?: TextId
}

export const EmailField = ({ problem, ...rest }: EmailFieldProps) => (
  <TextField
    {...rest}
    testID="email-input"
    label={translate('email')}
    errorMessage={problem && translate(problem)}
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="username"
    textContentType="username"
    submitBehavior="submit"
  />
)

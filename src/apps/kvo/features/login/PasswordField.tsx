import { HideEyeOutline } from '@vimble/icons/HideEyeOutline'
import { ShowEyeSeeRevealLookVisibleOutline } from '@vimble/icons/ShowEyeSeeRevealLookVisibleOutline'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { type ComponentProps, useState } from 'react'
import { useLocalize } from '../../base/contexts/useLocalize'
import { FormField } from './FormField'

/** A password field with a button to show the text. */
export function PasswordField(props: ComponentProps<typeof FormField>) {
  const { formatMessage } = useLocalize()
  const [isShown, setShown] = useState(false)
  return (
    <FormField
      {...props}
      secureTextEntry={!isShown}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="current-password"
      textContentType="password"
      accessory={
        <TextField.InputLayout.Icon
          aria-label={formatMessage({ id: isShown ? 'login.hide_password' : 'login.show_password' })}
          onPress={() => setShown(!isShown)}
        >
          {isShown ? <HideEyeOutline /> : <ShowEyeSeeRevealLookVisibleOutline />}
        </TextField.InputLayout.Icon>
      }
    />
  )
}

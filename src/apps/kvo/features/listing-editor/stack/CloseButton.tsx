import { BackButton } from '../../../kit/header/BackButton'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { useConfirmDismiss } from './useConfirmDismiss'

export function CloseButton() {
  const { dismiss } = useConfirmDismiss()
  return <BackButton id="back-button" icon={IconDorvelle.icons.Close} onPress={dismiss} />
}

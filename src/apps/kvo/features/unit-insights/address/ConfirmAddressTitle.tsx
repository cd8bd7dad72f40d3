import { TextField } from '@vimble/packages/kelvaro/TextField'
import { useLocalize } from '../../../base/contexts/useLocalize'

export function ConfirmAddressTitle() {
  const { formatMessage } = useLocalize()
  return (
    <TextField.TitleLayout style={{ flexDirection: 'column', alignItems: 'flex-start' }}>
      <TextField.TitleLayout.Title role="heading" typography="label/l">
        {formatMessage({ id: 'unit_insights.confirm_address_screen.title' })}
      </TextField.TitleLayout.Title>
      <TextField.TitleLayout.Subtitle color="text/active/secondary">
        {formatMessage({ id: 'unit_insights.confirm_address_screen.subtitle' })}
      </TextField.TitleLayout.Subtitle>
    </TextField.TitleLayout>
  )
}

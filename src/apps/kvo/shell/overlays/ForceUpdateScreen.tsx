import { installUpdate } from '@platform/app/installUpdate'
import { SheetLayer } from '@vimble/bottom-sheet/SheetLayer'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { useId } from 'react'
import { NOOP } from '../../base/constants/common'
import { useLocalize } from '../../base/contexts/useLocalize'
import { LoginFrame } from '../../features/login/LoginFrame'

/** Asks the agent to install the newest version of the app. This screen can't be closed. */
export function ForceUpdateScreen() {
  const { formatMessage } = useLocalize()
  const titleID = useId()
  const title = (
    <Text role="heading" nativeID={titleID} typography="title/s" color="text/static/primary">
      {formatMessage({ id: 'force_update.title' })}
    </Text>
  )
  return (
    <SheetLayer titleID={titleID} onShow={NOOP} onBack={NOOP}>
      <LoginFrame welcome={title}>
        <Text typography="body/s" style={{ marginBottom: 24 }}>
          {formatMessage({ id: 'force_update.description' })}
        </Text>
        <Button onPress={() => void installUpdate()}>
          <Button.Text>{formatMessage({ id: 'force_update.update' })}</Button.Text>
        </Button>
      </LoginFrame>
    </SheetLayer>
  )
}

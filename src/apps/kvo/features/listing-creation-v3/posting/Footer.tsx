import { Button } from '@vimble/packages/listing-creation/Button'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { validateAndProceed } from '../frame/moves'
import { useLcv3Store } from '../store/useLcv3Store'

/** What leads on from the active module. */
export function Footer() {
  const store = useLcv3Store()
  const { formatMessage } = useLocalize()
  return (
    <Button onPress={() => validateAndProceed(store, { moduleIndex: store.app.activeModuleIndex + 1 })}>
      <Button.Text>{formatMessage({ id: 'common.next' })}</Button.Text>
    </Button>
  )
}

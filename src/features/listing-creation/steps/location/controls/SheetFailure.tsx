import { Messages } from '@core/result-screens/Messages'
import type { ResultFailureProps } from '@core/result-screens/ResultFailure'
import { useVimble } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { View } from 'react-native'
import { useTexts } from '../../../texts/useTexts'

/** Error message without an image, because bottom sheets have no space for the usual error screen. */
export function SheetFailure({ reason, retry }: ResultFailureProps) {
  const t = useTexts()
  const { spacing } = useVimble()
  return (
    <View style={{ gap: spacing('x4'), padding: spacing('x4') }}>
      <Messages reason={reason} />
      <Button onPress={retry}>
        <Button.Text>{t('try_again')}</Button.Text>
      </Button>
    </View>
  )
}

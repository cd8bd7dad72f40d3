import { Button } from '@vimble/packages/core/Button'
import { Copier } from '@vimble/packages/core/Copier'
import { FailureColumn } from './FailureColumn'
import { rayIdOf } from './failureReason'
import { failureText } from './failureText'

export interface ResultFailureProps {
  exception: unknown
  reason: string
  retry: () => void
}

/**
 * The default failure view. It works without a navigator and translations, so that it can also be shown when the app's
 * start fails.
 */
export function ResultFailure({ exception, reason, retry }: ResultFailureProps) {
  const rayId = rayIdOf(exception)
  return (
    <FailureColumn reason={reason}>
      {rayId !== undefined && <Copier title="Ray ID" id={rayId} />}
      <Button onPress={retry}>
        <Button.Text>{failureText('retry')}</Button.Text>
      </Button>
    </FailureColumn>
  )
}

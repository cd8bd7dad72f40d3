import { Text } from '@vimble/packages/kelvaro'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { ageOf } from './ageOf'

/** Shows how long ago a notification was sent. */
export function FromNow({ created }: { created: number }) {
  const { formatMessage } = useLocalize()
  const { unit, count } = ageOf(created)
  return (
    <Text typography="caption/s" color="text/active/secondary">
      {formatMessage({ id: `notifications.age.${unit}` }, { count })}
    </Text>
  )
}

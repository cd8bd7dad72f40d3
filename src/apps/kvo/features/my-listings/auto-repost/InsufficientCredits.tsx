import { useLocalize } from '../../../base/contexts/useLocalize'
import { WarningBulk } from '../../../kit/message/WarningBulk'

/** Warns that the reposts will stop when the credits run out. */
export function InsufficientCredits({ id }: { id: string }) {
  const { formatMessage } = useLocalize()
  return (
    <WarningBulk
      id={id}
      title={formatMessage({ id: 'auto_repost.insufficient_credits_title' })}
      description={formatMessage({ id: 'auto_repost.insufficient_credits_description' })}
    />
  )
}

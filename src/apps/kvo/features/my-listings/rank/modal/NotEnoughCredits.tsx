import { useLocalize } from '../../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { Alert, alertIcon } from './Alert'

/** Warns that the agent doesn't have enough credits to improve the rank. */
export function NotEnoughCredits() {
  const { formatMessage } = useLocalize()
  return (
    <Alert
      id="rank-not-enough-credits"
      variant="warning"
      icon={alertIcon(IconDorvelle.icons.WarningOutlined)}
      title={formatMessage({ id: 'listing-rank-modal.not_enough_credits' })}
      content={formatMessage({ id: 'listing-rank-modal.not_enough_credits_description' })}
    />
  )
}

import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { useLocalize } from '../../base/contexts/useLocalize'

interface ConfirmationModalContentProps {
  id: string
  isPromoted: boolean
  credit: number
  /** Duration of the campaign. 0 if unknown. */
  days: number
  /** Whether campaigns are paid in ad credits. */
  adCreditsEnabled: boolean
  /** Warning about running ad products that the new one replaces. */
  replacementWarning?: string
}

/** Summary of what the agent is about to pay for. */
export function ConfirmationModalContent({
  id,
  isPromoted,
  credit,
  days,
  adCreditsEnabled,
  replacementWarning
}: ConfirmationModalContentProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const promoted = adCreditsEnabled ? 'upsell.promote.confirmation.2.ac' : 'upsell.promote.confirmation.2'
  return (
    <Text {...injectViewId(`${id}-body-text`)} typography="body/s" style={{ marginBottom: spacing('x4') }}>
      {formatMessage({ id: `upsell.${isPromoted ? 'promote' : 'zephra'}.confirmation.1` })}
      <Text typography="label/m">
        {formatMessage(
          { id: isPromoted ? promoted : 'upsell.zephra.confirmation.2' },
          { credit: isPromoted && !adCreditsEnabled ? credit.toFixed(2) : credit }
        )}
      </Text>
      {isPromoted && days > 0 && formatMessage({ id: 'upsell.promote.confirmation.days' }, { days })}
      {isPromoted && formatMessage({ id: 'upsell.promote.confirmation.3' })}
      {!isPromoted && replacementWarning ? ` ${replacementWarning}` : null}
    </Text>
  )
}

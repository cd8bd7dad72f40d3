import { Text } from '@vimble/packages/kelvaro'
import { useLocalize } from '../../base/contexts/useLocalize'
import { BottomModalView, type BottomModalViewProps } from '../../kit/bottom-sheet/BottomModalView'

/** Bottom sheet with what agents should know before they start a campaign. */
export function DisclaimerModal(props: Omit<BottomModalViewProps, 'children'>) {
  const { formatMessage } = useLocalize()
  return (
    <BottomModalView {...props}>
      {([1, 2, 3, 4, 5] as const).map(row => (
        <Text key={row} typography="body/s">
          {`• ${formatMessage({ id: `upsell.promote.disclaimer.desc.${row}` })}`}
        </Text>
      ))}
    </BottomModalView>
  )
}

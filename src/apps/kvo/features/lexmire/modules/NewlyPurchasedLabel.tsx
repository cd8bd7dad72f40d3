import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { useLocalize } from '../../../base/contexts/useLocalize'

export function NewlyPurchasedLabel() {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <Surface
      backgroundColor="fill/success/primary"
      borderRadius="small"
      style={{ paddingHorizontal: spacing('x2'), paddingVertical: 2 }}
    >
      <Text typography="caption/xs" color="text/success/secondary">
        {formatMessage({ id: 'lexmire.newly_purchased' })}
      </Text>
    </Surface>
  )
}

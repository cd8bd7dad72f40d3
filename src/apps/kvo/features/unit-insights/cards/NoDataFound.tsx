import { ReceiptTicketOutline } from '@vimble/icons/ReceiptTicketOutline'
import { Icon, Text } from '@vimble/packages/kelvaro'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { useCardStyles } from './useCardStyles'

/** Empty state of a card. */
export function NoDataFound({ messageId }: { messageId: TextId }) {
  const { formatMessage } = useLocalize()
  return (
    <View style={useCardStyles().errorContainer}>
      <Icon icon={ReceiptTicketOutline} width={24} height={24} />
      <Text typography="body/xs" style={{ flexShrink: 1 }}>
        {formatMessage({ id: messageId })}
      </Text>
    </View>
  )
}

import { ReceiptTicketOutline } from '@vimble/icons/ReceiptTicketOutline'
import { Icon, Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { Platform } from '../../../kit/theme/Platform'
import { useStore } from '../../../stores/StoreProvider'

interface UnitInsightsNoTransactionsScreenProps {
  /** Not a date, despite the name: true if there has never been any transaction. */
  lastTransactedDate?: boolean
  /** The period without transactions. Defaults to the selected one. */
  dateLabel?: string
  label?: TextId
}

const texts = 'unit_insights.project_insights.similar_transactions'

/** Empty state of a list of transactions. */
export const UnitInsightsNoTransactionsScreen = observer(
  ({ lastTransactedDate, dateLabel, label }: UnitInsightsNoTransactionsScreenProps) => {
    const { formatMessage } = useLocalize()
    const { spacing } = useVimble()
    const { selectedDatelabel } = useStore().unitInsightsData
    return (
      <View style={[styles.column, { height: Platform.baseScreenHeight, gap: spacing('x1') }]}>
        <Icon icon={ReceiptTicketOutline} width={32} height={32} color="icon/active/secondary" />
        <Text typography="body/xs" color="text/inactive/primary" style={styles.text}>
          {lastTransactedDate
            ? formatMessage({ id: label ?? `${texts}.no_transactions_found` })
            : formatMessage({ id: `${texts}.no_transactions_found_in_past` }, { time: dateLabel ?? selectedDatelabel })}
        </Text>
      </View>
    )
  }
)

const styles = StyleSheet.create({
  // Can shrink, because a list's header may take up part of the screen.
  column: { flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' }
})

import { injectViewId } from '@platform/react/injectViewId'
import type { LeadContact } from '@service/lead-management/LeadRecord'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { leadSourceConversion } from '../model/leadTexts'
import { formatContactDate } from './formatContactDate'

/** One row of the contact history. */
export function LeadHistoryList({ item: { contactDate, contactSource }, index }: { item: LeadContact; index: number }) {
  const { spacing } = useVimble()
  const { formatMessage, locale } = useLocalize()
  return (
    <Surface
      {...injectViewId(`lead-history-interest-shown-${index}`)}
      borderColor="border/active/secondary"
      borderBottomWidth={1}
      style={[styles.row, { padding: spacing('x4'), gap: spacing('x4') }]}
    >
      <Text {...injectViewId('test-lead-history-interest-shown-via')} typography="body/xs" style={styles.source}>
        {leadSourceConversion({ formatMessage, value: contactSource })}
      </Text>
      <Text {...injectViewId('lead-history-interest-shown-data')} typography="body/xs" color="text/active/secondary">
        {formatContactDate(contactDate, formatMessage, locale)}
      </Text>
    </Surface>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, source: { flex: 1 } })

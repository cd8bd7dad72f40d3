import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { Label } from '../../../kit/Label'

/** Labels side by side, wrapping onto further lines. */
export const LabelChips = ({ labels }: { labels: readonly LeadLabel[] }) => (
  <View style={[styles.chips, { gap: useVimble().spacing('x2') }]}>
    {labels.map(({ labelId, name, type, backgroundColor }) => (
      <Label key={labelId} text={name} type={type} bg={backgroundColor} />
    ))}
  </View>
)

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap' } })

import { Icon, Text } from '@vimble/packages/insights'
import { ProgressBar } from '@vimble/packages/insights/ProgressBar'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BreakdownRow } from './createProgressBarData'

/** Memoized, because the name stays the same when the numbers change. */
const Name = memo(({ icon, label }: Pick<BreakdownRow, 'icon' | 'label'>) => (
  <>
    <Icon icon={icon} width={20} height={20} color="icon/active/primary" />
    <Text typography="body/s" style={styles.label}>
      {label}
    </Text>
  </>
))

/** A row with a source's number of views or leads, and its share as a bar. */
export const UnifiedLPIProgressBar = memo(({ total, percentage, percentageLabel, icon, label }: BreakdownRow) => (
  <View style={styles.column}>
    <ProgressBar percentage={percentage} aria-label={label} />
    <View style={styles.row}>
      <Name icon={icon} label={label} />
      <Text typography="caption/xs" color="text/active/secondary">
        {percentageLabel}
      </Text>
      <Text typography="label/m" style={styles.count}>
        {String(total)}
      </Text>
    </View>
  </View>
))

const styles = StyleSheet.create({
  column: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1 },
  count: { minWidth: 32, textAlign: 'right' }
})

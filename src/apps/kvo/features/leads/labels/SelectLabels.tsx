import { injectViewId } from '@platform/react/injectViewId'
import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { Checkbox } from '@vimble/packages/kelvaro/Checkbox'
import { StyleSheet } from 'react-native'
import { Label } from '../../../kit/Label'

interface SelectLabelsProps {
  labels: readonly LeadLabel[]
  /** IDs of the ticked labels. */
  selectedLabels: readonly string[]
  isDisabled: boolean
  /** `wasTicked` is the state before the press. */
  onChange: (labelId: string, wasTicked: boolean) => void
}

/** Checkboxes for all labels of the agent. */
export const SelectLabels = ({ labels, selectedLabels, isDisabled, onChange }: SelectLabelsProps) =>
  labels.map(({ labelId, name, type, backgroundColor }) => (
    <Checkbox
      key={labelId}
      {...injectViewId(`select-label-${labelId}`)}
      aria-label={name}
      checked={selectedLabels.includes(labelId)}
      disabled={isDisabled}
      onCheckedChange={wasTicked => onChange(labelId, wasTicked)}
      style={styles.row}
    >
      <Label text={name} type={type} bg={backgroundColor} />
    </Checkbox>
  ))

// Puts the checkbox at the end of the row, and aligns the label with the rest of the page.
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', paddingHorizontal: 0, marginStart: -12 }
})

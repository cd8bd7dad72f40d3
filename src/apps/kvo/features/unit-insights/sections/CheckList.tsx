import { CheckboxCheckCheckmarkConfirmFill } from '@vimble/icons/CheckboxCheckCheckmarkConfirmFill'
import { MinusSquareRemoveDeleteFill } from '@vimble/icons/MinusSquareRemoveDeleteFill'
import { SquarePlaceholderOutline } from '@vimble/icons/SquarePlaceholderOutline'
import { Divider, Icon, Text } from '@vimble/packages/kelvaro'
import { Fragment } from 'react'
import { View } from 'react-native'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { Touchable } from '../../../kit/press/Touchable'
import { handleHierarchicalSelection } from '../unit-type/selection'
import type { ListGroup } from './mappings'

type BoxState = 'checked' | 'partial' | 'empty'
const boxes = {
  checked: CheckboxCheckCheckmarkConfirmFill,
  partial: MinusSquareRemoveDeleteFill,
  empty: SquarePlaceholderOutline
}

/** Returns the state of a group's checkbox: checked, partially checked or empty. */
export function getParentGroupIcon({ item, sublist = [] }: ListGroup, selection: readonly string[]): BoxState {
  const selectedCount = sublist.filter(each => selection.includes(each.item)).length
  if (selection.includes(item) && selectedCount === sublist.length) return 'checked'
  return selectedCount > 0 ? 'partial' : 'empty'
}

interface CheckListProps {
  data: readonly ListGroup[]
  selectedValues: readonly string[]
  onSelect: (values: string[]) => void
}

/** Groups of options. The agent can select one option or a whole group. */
export function CheckList({ data, selectedValues, onSelect }: CheckListProps) {
  const styles = useStyles(StyleType.UnitInsight)
  const row = (text: string, state: BoxState, typography: 'label/m' | 'body/s') => (
    <Touchable
      key={text}
      role="checkbox"
      aria-label={text}
      aria-checked={state === 'partial' ? 'mixed' : state === 'checked'}
      style={[styles.checkListRow, typography === 'body/s' && { paddingLeft: 24 }]}
      onPress={() => onSelect(handleHierarchicalSelection(text, selectedValues, data))}
    >
      <Icon icon={boxes[state]} width={24} height={24} />
      <Text typography={typography}>{text}</Text>
    </Touchable>
  )
  return data.map((group, index) => (
    <Fragment key={group.item}>
      <View style={styles.checkListGroup}>
        {row(group.item, getParentGroupIcon(group, selectedValues), 'label/m')}
        {group.sublist?.map(({ item }) => row(item, selectedValues.includes(item) ? 'checked' : 'empty', 'body/s'))}
      </View>
      {index < data.length - 1 && <Divider style={styles.checkListDivider} />}
    </Fragment>
  ))
}

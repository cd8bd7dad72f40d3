import { CheckLargeCheckmarkFill } from '@vimble/icons/CheckLargeCheckmarkFill'
import { Divider, Icon, Text, useVimble } from '@vimble/packages/kelvaro'
import { ChoiceGroup } from '@vimble/selection/controlKeys'
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { ChoiceRow } from '../../../kit/choice/ChoiceRow'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import type { ListGroup } from './mappings'

interface TickListProps {
  data: readonly ListGroup[]
  _selectedValue: string
  onSelect: (value: string) => void
}

/** Grouped options, of which one can be selected. */
export function TickList({ data, _selectedValue, onSelect }: TickListProps) {
  const styles = useStyles(StyleType.UnitInsight)
  const size = useVimble().spacing('x5')
  const row = (text: string, isGroup: boolean) => (
    <ChoiceRow
      key={text}
      isSelected={text === _selectedValue}
      onPress={() => onSelect(text)}
      style={[styles.tickListRow, localStyles.row]}
    >
      <Text
        typography={isGroup ? 'label/m' : undefined}
        style={[localStyles.text, !isGroup && styles.tickListSubItemLabel]}
      >
        {text}
      </Text>
      {text === _selectedValue && <Icon icon={CheckLargeCheckmarkFill} width={size} height={size} />}
    </ChoiceRow>
  )
  return (
    <ChoiceGroup>
      {data.map(({ item, sublist }, index) => (
        <Fragment key={item}>
          <View style={styles.tickListGroup}>
            {row(item, true)}
            {sublist?.map(each => row(each.item, false))}
          </View>
          {index < data.length - 1 && <Divider style={styles.checkListDivider} />}
        </Fragment>
      ))}
    </ChoiceGroup>
  )
}

const localStyles = StyleSheet.create({ row: { minHeight: 44 }, text: { flex: 1 } })

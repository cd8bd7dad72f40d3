import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Text, useVimble } from '@vimble/packages/agent-profile'
import { Checkbox } from '@vimble/packages/agent-profile/Checkbox'
import { RadioGroup } from '@vimble/packages/agent-profile/RadioGroup'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

interface SelectableItem {
  id: string
  /** Identifies the item in the selection. */
  value: string
  name: string
  icon?: Glyph
}

interface CheckBoxListItemWrapperProps {
  items: readonly SelectableItem[]
  /** Lets the agent select any number of items. A new `defaultValues` array resets the selection. */
  checkboxConfig?: { defaultValues?: readonly string[]; onChange: (values: string[]) => void }
  /** Lets the agent select one item. */
  radioConfig?: { defaultValue?: string; onChange: (value: string) => void }
}

/** List for selecting items. Without either config, it is read-only. */
export function CheckBoxListItemWrapper({ items, checkboxConfig, radioConfig }: CheckBoxListItemWrapperProps) {
  if (checkboxConfig) return <CheckboxList items={items} {...checkboxConfig} />
  if (radioConfig) {
    return (
      <RadioGroup
        labelFirst
        value={radioConfig.defaultValue}
        onValueChange={value => radioConfig.onChange(value ?? '')}
      >
        {items.map(item => (
          <RadioItem key={item.id} item={item} value={item.value} />
        ))}
      </RadioGroup>
    )
  }
  return (
    <View>
      {items.map(item => (
        <ListItem key={item.id} item={item} />
      ))}
    </View>
  )
}

const noSelection: readonly string[] = []

function CheckboxList({
  items,
  defaultValues = noSelection,
  onChange
}: { items: readonly SelectableItem[] } & NonNullable<CheckBoxListItemWrapperProps['checkboxConfig']>) {
  const [selection, setSelection] = useState({ defaults: defaultValues, values: defaultValues })
  if (selection.defaults !== defaultValues) setSelection({ defaults: defaultValues, values: defaultValues })
  const toggle = (value: string) => {
    const { values } = selection
    const changed = values.includes(value) ? values.filter(each => each !== value) : [...values, value]
    setSelection({ defaults: defaultValues, values: changed })
    onChange(changed)
  }
  return (
    <View>
      {items.map(item => (
        <CheckboxItem
          key={item.id}
          item={item}
          isChecked={selection.values.includes(item.value)}
          onChange={() => toggle(item.value)}
        />
      ))}
    </View>
  )
}

function Name({ item: { icon, name } }: { item: SelectableItem }) {
  const { spacing } = useVimble()
  return (
    <View style={[styles.name, { gap: spacing('x4') }]}>
      {icon && <Icon icon={icon} />}
      <Text typography="body/m" style={styles.texts}>
        {name}
      </Text>
    </View>
  )
}

interface CheckboxItemProps {
  item: SelectableItem
  isChecked: boolean
  onChange: () => void
}

/** Row with the checkbox at the end. The whole row can be pressed. */
function CheckboxItem({ item, isChecked, onChange }: CheckboxItemProps) {
  const { spacing } = useVimble()
  return (
    <Checkbox
      checked={isChecked}
      onCheckedChange={onChange}
      testID={`checkbox-${item.id}`}
      style={[styles.boxLast, { marginStart: -spacing('x3'), paddingHorizontal: 0, paddingVertical: spacing('x2') }]}
    >
      <Name item={item} />
    </Checkbox>
  )
}

const RadioItem = ({ item, value }: { item: SelectableItem; value: string }) => (
  <RadioGroup.Radio value={value} testID={`radio-${item.id}`}>
    <RadioGroup.Radio.Label>{item.name}</RadioGroup.Radio.Label>
  </RadioGroup.Radio>
)

function ListItem({ item, onPress }: { item: SelectableItem; onPress?: (item: SelectableItem) => void }) {
  const { spacing } = useVimble()
  const rowPadding = { paddingVertical: spacing('x4') }
  if (!onPress) {
    return (
      <View style={rowPadding}>
        <Name item={item} />
      </View>
    )
  }
  return (
    <Pressable role="button" style={rowPadding} onPress={() => onPress(item)}>
      <Name item={item} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  boxLast: { flexDirection: 'row-reverse', alignItems: 'center' },
  name: { flexDirection: 'row', alignItems: 'center' },
  texts: { flexShrink: 1 }
})

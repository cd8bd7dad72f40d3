import { useState } from 'react'
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { Icon } from '../icons/Icon'
import { BottomSheet } from '../sheet/BottomSheet'
import { Colors } from '../styles/Colors'
import { ErrorLine } from './ErrorLine'
import { Label } from './Label'
import { Selector } from './Selector'

type Code = string | number
interface CodedValue {
  code: Code
  description: string
  disabled?: boolean
}
type Value = string | CodedValue

interface DropDownBase {
  label: string
  mandatory?: boolean
  /** Selected index, or several with `multiple`. */
  selectedIndex?: number | readonly number[] | null
  multiple?: boolean
  placeholder?: string
  /** Title of the bottom sheet. Defaults to the label. */
  selectionTitle?: string
  disabled?: boolean
  errorMessage?: string
  onOpen?: () => void
  style?: StyleProp<ViewStyle>
}

type DropDownProps = DropDownBase &
  (
    | {
        values: readonly Value[]
        idIsCode?: false
        selectedValue?: Code | readonly Code[] | null
        onSelectItem: (index: number) => void
      }
    | {
        values: readonly CodedValue[]
        idIsCode: true
        selectedValue?: Code | readonly Code[] | null
        onSelectItem: (code: Code) => void
      }
  )

const isSelectedIn = <T,>(selection: T | readonly T[] | null | undefined, one: T) =>
  Array.isArray(selection) ? selection.includes(one) : selection === one

/** A field whose options open in a bottom sheet. */
export function DropDown(props: DropDownProps) {
  const {
    label,
    mandatory,
    selectedIndex,
    selectedValue,
    multiple = false,
    placeholder,
    disabled,
    errorMessage,
    onOpen
  } = props
  const [isOpen, setOpen] = useState(false)
  const { height } = useWindowDimensions()

  const options = (props.values as readonly Value[]).map((value, index) => {
    const entry = typeof value === 'string' ? { code: undefined, description: value } : value
    const isSelected =
      isSelectedIn<number>(selectedIndex, index) ||
      (entry.code !== undefined && isSelectedIn<Code>(selectedValue, entry.code))
    return { ...entry, index, isSelected }
  })
  const selected = options.filter(({ isSelected }) => isSelected)

  const select = ({ index, code }: (typeof options)[number]) => {
    if (!multiple) setOpen(false)
    if (props.idIsCode) props.onSelectItem(code!)
    else props.onSelectItem(index)
  }
  return (
    <View style={[styles.field, props.style]}>
      <Label text={label} mandatory={mandatory} disabled={disabled} />
      <Selector
        label={label}
        displayText={selected.map(({ description }) => description).join(', ') || placeholder}
        displayTextStyle={(disabled || selected.length === 0) && styles.placeholder}
        disabled={disabled}
        error={!!errorMessage}
        onPress={() => {
          setOpen(true)
          onOpen?.()
        }}
      />
      {errorMessage ? <ErrorLine message={errorMessage} /> : null}
      <BottomSheet
        isOpen={isOpen}
        title={props.selectionTitle ?? label}
        height={height * 0.7}
        selectedValue={multiple ? undefined : (selected[0]?.index ?? -1)}
        showDoneButton={multiple}
        onClose={() => setOpen(false)}
        options={options.map(option => ({
          key: option.index,
          title: option.description,
          disabled: 'disabled' in option ? option.disabled : false,
          onPress: () => select(option),
          start: multiple ? (
            <Icon
              iconName={option.isSelected ? 'checkbox_marked' : 'checkbox_blank_outline'}
              style={[styles.check, option.isSelected && styles.checked]}
            />
          ) : undefined
        }))}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  placeholder: { color: Colors.placeholder },
  check: { fontSize: 24, color: Colors.badgeGray },
  checked: { color: Colors.visibility2nd }
})

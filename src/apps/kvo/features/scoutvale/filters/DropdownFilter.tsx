import { injectViewId } from '@platform/react/injectViewId'
import { ChevronDownSmallOutline } from '@vimble/icons/ChevronDownSmallOutline'
import { useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { StyleSheet, View } from 'react-native'
import type { FilterDefinition } from '../model/filterConfig'

interface DropdownFilterProps {
  selectedValue?: string
  onValueChange: (value: string) => void
  options?: FilterDefinition['options']
  placeholder: string
  /** Shows the button that switches between "All" and the first option. */
  showAll?: boolean
  allOptionDefault?: string
  viewId?: string
}

/** Filter with a button that switches between "All" and the first option. */
export function DropdownFilter({
  selectedValue,
  onValueChange,
  options = [],
  placeholder,
  showAll = false,
  allOptionDefault = 'All',
  viewId = 'dropdown-filter'
}: DropdownFilterProps) {
  const { spacing } = useVimble()
  const toggle = () => onValueChange(selectedValue === allOptionDefault ? (options[0]?.value ?? '') : allOptionDefault)
  return (
    <View style={{ gap: spacing('x2') }}>
      {placeholder ? (
        <TextField>
          <TextField.InputLayout>
            <TextField.InputLayout.Input
              {...injectViewId(`${viewId}-text-input`)}
              aria-label={placeholder}
              editable={false}
              value={placeholder}
            />
          </TextField.InputLayout>
        </TextField>
      ) : null}
      {showAll && (
        <Button {...injectViewId(`${viewId}-dropdown-button`)} type="secondary" style={styles.button} onPress={toggle}>
          <Button.Text>{selectedValue ?? allOptionDefault}</Button.Text>
          <Button.Icon>
            <ChevronDownSmallOutline />
          </Button.Icon>
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ button: { justifyContent: 'space-between' } })

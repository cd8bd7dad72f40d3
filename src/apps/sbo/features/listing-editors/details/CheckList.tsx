import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { SingleCheckBox } from '../../../kit/form/SingleCheckBox'
import { Colors } from '../../../kit/styles/Colors'
import { DEFAULT_SELECTION_ITEMS } from '../../../stores/listing-creation/constants'

interface CheckListProps {
  options?: readonly { code: number; description: string }[]
  codes: readonly number[]
  onChange: (codes: number[]) => void
}

/**
 * List of checkboxes. Shows only the first options until the agent expands the list. Starts expanded if one of the
 * hidden options is selected.
 */
export function CheckList({ options = [], codes, onChange }: CheckListProps) {
  const isSelected = ({ code }: { code: number }) => codes.includes(code)
  const [isWhole, setWhole] = useState(() => options.slice(DEFAULT_SELECTION_ITEMS).some(isSelected))
  return (
    <View>
      <View style={styles.items}>
        {(isWhole ? options : options.slice(0, DEFAULT_SELECTION_ITEMS)).map(option => (
          <SingleCheckBox
            key={option.code}
            title={option.description}
            checked={isSelected(option)}
            onChangeValue={() =>
              onChange(isSelected(option) ? codes.filter(code => code !== option.code) : [...codes, option.code])
            }
            style={styles.item}
          />
        ))}
      </View>
      {options.length > DEFAULT_SELECTION_ITEMS ? (
        <Button
          title={isWhole ? translate('show_less') : translate('show_more', { count: options.length })}
          aria-expanded={isWhole}
          iconEnd={isWhole ? 'chevron_up' : 'chevron_down'}
          iconEndStyle={styles.toggleText}
          textStyle={styles.toggleText}
          onPress={() => setWhole(!isWhole)}
          style={styles.toggle}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  items: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { width: '50%', minHeight: 44, paddingRight: 8 },
  toggle: { minHeight: 44, alignSelf: 'flex-start', paddingHorizontal: 0 },
  toggleText: { color: Colors.tintColor }
})

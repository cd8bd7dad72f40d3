import { Text, useVimble } from '@vimble/packages/listing-creation'
import { BottomShelf } from '@vimble/packages/listing-creation/BottomShelf'
import { Checkbox } from '@vimble/packages/listing-creation/Checkbox'
import { SearchBox } from '@vimble/packages/listing-creation/SearchField'
import { VimbleCustomModal } from '@vimble/packages/listing-creation/VimbleCustomModal'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { DetailGroup } from '../../../fields/unit-details/visibleOptions'
import { useTexts } from '../../../texts/useTexts'

interface DetailPickerProps {
  /** Prefix of the test IDs, after "test-". */
  id: string
  title: string
  groups: readonly DetailGroup[]
  /** Codes that are selected when the picker opens. */
  selected: readonly string[]
  onApply: (codes: string[]) => void
  onClose: () => void
}

const matching = (groups: readonly DetailGroup[], search: string) => {
  const searchText = search.trim().toLowerCase()
  return groups
    .map(({ title, details }) => ({
      title,
      details: details.filter(({ description }) => description.toLowerCase().includes(searchText))
    }))
    .filter(({ details }) => details.length > 0)
}

/**
 * Lists all details, such as pieces of furniture, by group. Nothing is stored until the agent applies the selection.
 */
export function DetailPicker({ id, title, groups, selected, onApply, onClose }: DetailPickerProps) {
  const t = useTexts()
  const { spacing } = useVimble()
  const [selection, setSelection] = useState(selected)
  const [search, setSearch] = useState('')
  const found = matching(groups, search)

  return (
    <>
      <VimbleCustomModal.Header title={title} onClose={onClose} dataAutomationId={id} />
      <VimbleCustomModal.Body dataAutomationId={`${id}-list`}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.list}
          contentContainerStyle={{ padding: spacing('x4'), paddingTop: 0, gap: spacing('x4') }}
        >
          <SearchBox testID={`test-${id}-search`} label={t('search_details')} value={search} onChangeText={setSearch} />
          {found.length === 0 && <Text typography="body/s">{t('no_details_found')}</Text>}
          {found.map(group => (
            <View key={group.title} role="group" aria-label={group.title}>
              <Text typography="label/m">{group.title}</Text>
              {group.details.map(({ code, description }) => (
                <Checkbox
                  key={code}
                  testID={`test-${id}-option-${code}`}
                  checked={selection.includes(code)}
                  onCheckedChange={isChecked =>
                    setSelection(isChecked ? selection.filter(each => each !== code) : [...selection, code])
                  }
                  style={styles.checkbox}
                >
                  <Checkbox.Label>{description}</Checkbox.Label>
                </Checkbox>
              ))}
            </View>
          ))}
        </ScrollView>
      </VimbleCustomModal.Body>
      <BottomShelf
        id={id}
        primaryLabel={t('apply')}
        onPressPrimary={() => onApply([...selection])}
        secondaryLabel={t('clear')}
        isSecondaryDisabled={selection.length === 0}
        onPressSecondary={() => setSelection([])}
      />
    </>
  )
}

const styles = StyleSheet.create({ list: { flex: 1 }, checkbox: { paddingHorizontal: 0 } })

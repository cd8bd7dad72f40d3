import { Text, useVimble } from '@vimble/packages/listing-creation'
import { BottomShelf } from '@vimble/packages/listing-creation/BottomShelf'
import { Checkbox } from '@vimble/packages/listing-creation/Checkbox'
import { SearchBox } from '@vimble/packages/listing-creation/SearchField'
import { VimbleCustomModal } from '@vimble/packages/listing-creation/VimbleCustomModal'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { DetailGroup } from '../../../fields/unit-details/offers'
import { useTexts } from '../../../texts/useTexts'

interface DetailPickerProps {
  /** Prefix of the test IDs, after "test-". */
  id: string
  title: string
  groups: readonly DetailGroup[]
  /** Selected when the picker opens. */
  chosen: readonly string[]
  onApply: (codes: string[]) => void
  onClose: () => void
}

const matching = (groups: readonly DetailGroup[], search: string) => {
  const wanted = search.trim().toLowerCase()
  return groups
    .map(({ title, details }) => ({
      title,
      details: details.filter(({ description }) => description.toLowerCase().includes(wanted))
    }))
    .filter(({ details }) => details.length > 0)
}

/** All details by group. Nothing is stored until the agent applies the selection. */
export function DetailPicker({ id, title, groups, chosen, onApply, onClose }: DetailPickerProps) {
  const t = useTexts()
  const { spacing } = useVimble()
  const [ticked, setTicked] = useState(chosen)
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
                  checked={ticked.includes(code)}
                  onCheckedChange={isTicked =>
                    setTicked(isTicked ? ticked.filter(each => each !== code) : [...ticked, code])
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
        onPressPrimary={() => onApply([...ticked])}
        secondaryLabel={t('clear')}
        isSecondaryDisabled={ticked.length === 0}
        onPressSecondary={() => setTicked([])}
      />
    </>
  )
}

const styles = StyleSheet.create({ list: { flex: 1 }, checkbox: { paddingHorizontal: 0 } })

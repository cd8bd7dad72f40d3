import { Text, useVimble } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { Chip } from '@vimble/packages/listing-creation/Chip'
import { SearchBox } from '@vimble/packages/listing-creation/SearchField'
import { VimbleCustomModal } from '@vimble/packages/listing-creation/VimbleCustomModal'
import { useAtomValue, useSetAtom } from 'jotai'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { propertyFacilitiesAtom, setPropertyFacilitiesActionAtom } from '../../../fields/location/detailAtoms'
import { propertyFacilitiesOptionsAtom } from '../../../fields/location/options'
import { codesOf } from '../../../fields/unit-details/codeLists'
import { Footer } from '../../../flow/frame/Footer'
import { useTexts } from '../../../texts/useTexts'

/** Lets the agent select facilities. Nothing is stored until they apply the selection. */
export function PropertyFacilitiesModal({ onClose }: { onClose: () => void }) {
  const t = useTexts()
  const { spacing } = useVimble()
  const options = useAtomValue(propertyFacilitiesOptionsAtom)
  const stored = useAtomValue(propertyFacilitiesAtom).value
  const store = useSetAtom(setPropertyFacilitiesActionAtom)
  const [selected, setSelected] = useState(() => codesOf(stored))
  const [search, setSearch] = useState('')
  const searchText = search.trim().toLowerCase()
  const found = options.filter(({ description }) => description.toLowerCase().includes(searchText))
  const toggle = (code: string) =>
    setSelected(selected.includes(code) ? selected.filter(other => other !== code) : [...selected, code])

  return (
    <>
      <VimbleCustomModal.Header title={t('location_property_facilities_title')} onClose={onClose} />
      <VimbleCustomModal.Body style={{ paddingHorizontal: spacing('x4'), gap: spacing('x4') }}>
        <SearchBox
          testID="test-property-facilities-search"
          label={t('location_property_facilities_search')}
          value={search}
          onChangeText={setSearch}
        />
        <View style={styles.ends}>
          <Text typography="label/s">{t('location_property_facilities_selected', { number: selected.length })}</Text>
          <Button type="link" small disabled={selected.length === 0} onPress={() => setSelected([])}>
            <Button.Text>{t('location_property_facilities_clear')}</Button.Text>
          </Button>
        </View>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.chips, { gap: spacing('x4'), paddingBottom: spacing('x4') }]}
        >
          {found.map(({ code, description }) => (
            <Chip
              key={code}
              active={selected.includes(code)}
              onPress={() => toggle(code)}
              testID={`test-property-facilities-option-${code}`}
            >
              <Chip.Text>{description}</Chip.Text>
            </Chip>
          ))}
          {found.length === 0 && (
            <Text typography="body/s" style={styles.nothing}>
              {t('location_property_facilities_none')}
            </Text>
          )}
        </ScrollView>
      </VimbleCustomModal.Body>
      <Footer>
        <Footer.SecondaryAction onPress={onClose}>
          <Button.Text>{t('location_property_facilities_cancel')}</Button.Text>
        </Footer.SecondaryAction>
        <Footer.PrimaryAction
          onPress={() => {
            store(selected.join(',') || undefined)
            onClose()
          }}
        >
          <Button.Text>{t('location_property_facilities_apply')}</Button.Text>
        </Footer.PrimaryAction>
      </Footer>
    </>
  )
}

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  nothing: { flex: 1, textAlign: 'center' }
})

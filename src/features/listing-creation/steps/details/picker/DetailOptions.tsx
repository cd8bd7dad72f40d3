import type { FieldName } from '@core/database/FieldName'
import { Button } from '@vimble/packages/listing-creation/Button'
import { VimbleCustomModal } from '@vimble/packages/listing-creation/VimbleCustomModal'
import { type Atom, useAtomValue, useSetAtom } from 'jotai'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CodeSelection } from '../../../fields/unit-details/fittingAtoms'
import type { Detail, DetailGroup } from '../../../fields/unit-details/visibleOptions'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { type TextKey, useTexts } from '../../../texts/useTexts'
import type { SetAtom } from '../../frame/FieldProps'
import { MultiSelectChips } from '../controls/MultiSelectChips'
import { DetailPicker } from './DetailPicker'

interface DetailOptionsProps {
  /** Prefix of the test IDs, after "test-". */
  id: string
  title: TextKey
  fieldName: FieldName
  groupsAtom: Atom<readonly DetailGroup[]>
  visibleAtom: Atom<readonly Detail[]>
  selectedAtom: Atom<readonly string[]>
  setSelectionAtom: SetAtom<CodeSelection>
  addVisibleAtom: SetAtom<readonly string[]>
}

/**
 * The most common details, such as pieces of furniture, and a button that lists all of them. Details that the agent has
 * selected stay visible, even if they are deselected again.
 */
export function DetailOptions({ id, title, fieldName, ...atoms }: DetailOptionsProps) {
  const t = useTexts()
  const name = t(title)
  const groups = useAtomValue(atoms.groupsAtom)
  const selected = useAtomValue(atoms.selectedAtom)
  const visible = useAtomValue(atoms.visibleAtom)
  const setSelection = useSetAtom(atoms.setSelectionAtom)
  const addVisible = useSetAtom(atoms.addVisibleAtom)
  const disabled = !useIsFieldEditable({ fieldName })
  const [isPicking, setPicking] = useState(false)
  const close = () => setPicking(false)
  if (groups.length === 0) return null

  return (
    <>
      <MultiSelectChips
        id={`test-${id}`}
        name={name}
        options={visible}
        selected={selected}
        disabled={disabled}
        onToggle={choice => {
          addVisible([choice.code])
          setSelection(choice)
        }}
      />
      <View style={styles.showMore}>
        <Button
          type="link"
          small
          disabled={disabled}
          testID={`test-${id}-show-more`}
          onPress={() => setPicking(true)}
          style={styles.link}
        >
          <Button.Text>{t('show_more')}</Button.Text>
        </Button>
      </View>
      <VimbleCustomModal visible={isPicking} dataAutomationId={id}>
        <DetailPicker
          id={id}
          title={name}
          groups={groups}
          selected={selected}
          onClose={close}
          onApply={codes => {
            addVisible(codes)
            setSelection({ code: codes })
            close()
          }}
        />
      </VimbleCustomModal>
    </>
  )
}

const styles = StyleSheet.create({ showMore: { alignSelf: 'flex-start' }, link: { paddingHorizontal: 0 } })

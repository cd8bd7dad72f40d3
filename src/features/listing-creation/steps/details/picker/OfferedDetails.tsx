import type { FieldName } from '@core/database/FieldName'
import { Button } from '@vimble/packages/listing-creation/Button'
import { VimbleCustomModal } from '@vimble/packages/listing-creation/VimbleCustomModal'
import { type Atom, useAtomValue, useSetAtom } from 'jotai'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CodeChoice } from '../../../fields/unit-details/fittingAtoms'
import type { Detail, DetailGroup } from '../../../fields/unit-details/offers'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { type TextKey, useTexts } from '../../../texts/useTexts'
import type { SetAtom } from '../../frame/FieldProps'
import { TickChips } from '../controls/TickChips'
import { DetailPicker } from './DetailPicker'

interface OfferedDetailsProps {
  /** Prefix of the test IDs, after "test-". */
  id: string
  title: TextKey
  fieldName: FieldName
  groupsAtom: Atom<readonly DetailGroup[]>
  offeredAtom: Atom<readonly Detail[]>
  chosenAtom: Atom<readonly string[]>
  chooseAtom: SetAtom<CodeChoice>
  offerAtom: SetAtom<readonly string[]>
}

/** The most common details, and a button for all others. Once selected, a detail is always offered. */
export function OfferedDetails({ id, title, fieldName, ...atoms }: OfferedDetailsProps) {
  const t = useTexts()
  const name = t(title)
  const groups = useAtomValue(atoms.groupsAtom)
  const chosen = useAtomValue(atoms.chosenAtom)
  const offered = useAtomValue(atoms.offeredAtom)
  const choose = useSetAtom(atoms.chooseAtom)
  const offer = useSetAtom(atoms.offerAtom)
  const disabled = !useIsFieldEditable({ fieldName })
  const [isPicking, setPicking] = useState(false)
  const close = () => setPicking(false)
  if (groups.length === 0) return null

  return (
    <>
      <TickChips
        id={`test-${id}`}
        name={name}
        options={offered}
        chosen={chosen}
        disabled={disabled}
        onTick={choice => {
          offer([choice.code])
          choose(choice)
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
          chosen={chosen}
          onClose={close}
          onApply={codes => {
            offer(codes)
            choose({ code: codes })
            close()
          }}
        />
      </VimbleCustomModal>
    </>
  )
}

const styles = StyleSheet.create({ showMore: { alignSelf: 'flex-start' }, link: { paddingHorizontal: 0 } })

import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { ContentSheet } from '@vimble/bottom-sheet/ContentSheet'
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import { Divider, Icon, Text } from '@vimble/packages/insights'
import { Modal } from '@vimble/packages/insights/Modal'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { Fragment, useId, useRef } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { DatePickerCodes } from '../enums'
import { selectedDateIntervalAtom, showDateSelectorModalAtom } from '../state/selectionAtoms'
import { useTexts } from '../texts/useTexts'
import { choosePeriodAtom } from './choosePeriodAtom'
import { cancelDatePicker } from './datePickerBridge'
import { useDatePickerOptions } from './useDatePickerOptions'

/** Lists the periods. For a custom range, the calendar opens once this bottom sheet has closed. */
export function DatePickerModal() {
  const t = useTexts()
  const titleID = useId()
  const { navigate } = useNavigation<{ navigate: (route: string) => void }>()
  const [isVisible, setVisible] = useAtom(showDateSelectorModalAtom)
  const current = useAtomValue(selectedDateIntervalAtom)
  const choose = useSetAtom(choosePeriodAtom)
  const opensCalendar = useRef(false)
  const options = useDatePickerOptions()
  const close = () => setVisible(false)
  // If the agent leaves the calendar before its code has loaded, the calendar can't cancel the selection itself.
  useFocusEffect(cancelDatePicker)

  return (
    <ContentSheet
      isVisible={isVisible}
      titleID={titleID}
      scrollable
      onDismiss={close}
      onHidden={() => {
        if (!opensCalendar.current) return
        opensCalendar.current = false
        choose(DatePickerCodes.Custom)
        navigate('UnifiedLPIDatePicker')
      }}
    >
      <Modal style={styles.card}>
        <Modal.Header>
          <Modal.Header.Title nativeID={titleID}>{t('datePicker.title')}</Modal.Header.Title>
          <Modal.Header.Button onPress={close} />
        </Modal.Header>
        <Modal.Body role="radiogroup" aria-labelledby={titleID} style={styles.body}>
          {options.map(({ code, description }, index) => (
            <Fragment key={code}>
              {index > 0 && <Divider />}
              <Pressable
                role="radio"
                aria-checked={code === current}
                testID={`lpi-date-option-${code}`}
                style={styles.option}
                onPress={() => {
                  if (code === DatePickerCodes.Custom) opensCalendar.current = true
                  else choose(code)
                  close()
                }}
              >
                <Text typography={code === current ? 'label/m' : 'body/s'} style={styles.text}>
                  {description}
                </Text>
                {code === current && (
                  <Icon
                    icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline}
                    width={20}
                    height={20}
                    color="icon/active/primary"
                  />
                )}
              </Pressable>
            </Fragment>
          ))}
        </Modal.Body>
      </Modal>
    </ContentSheet>
  )
}

const styles = StyleSheet.create({
  card: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  body: { paddingVertical: 8 },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 8 },
  text: { flex: 1 }
})

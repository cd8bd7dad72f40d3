import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BottomSheetHandle } from '../bottom-sheet/createBottomSheet'
import { examples } from '../catalogue/Examples'
import * as agentProfile from '../packages/agent-profile/Calendar'
import { BottomSheet } from '../packages/insights/BottomSheet'
import { Button } from '../packages/insights/Button'
import * as insights from '../packages/insights/Calendar'
import * as listingCreation from '../packages/listing-creation/Calendar'
import * as sharedFeatures from '../packages/shared-features/Calendar'
import type { CalendarProps } from './createCalendar'
import { addDays } from './days'

const today = new Date()

export default examples('Calendar', { listingCreation, sharedFeatures, insights, agentProfile }, ({ Calendar }) => {
  const Field = ({ selectedDates = [], ...rest }: Partial<CalendarProps>) => {
    const [dates, setDates] = useState(selectedDates)
    return <Calendar selectedDates={dates} onDatesChange={setDates} {...rest} />
  }
  return {
    'Without a field': () => (
      <Field
        standalone
        dateRange
        onlyCurrentMonthVisible
        yearsMode="decade"
        yearsNumber={10}
        maxDate={today}
        selectedDates={[addDays(today, -12), addDays(today, -3)]}
      />
    ),
    'In a sheet': () => {
      const sheet = useRef<BottomSheetHandle>(null)
      const close = () => sheet.current?.close()
      return (
        <>
          <Button type="secondary" size="medium" onPress={() => sheet.current?.open()}>
            <Button.Text>Choose the dates</Button.Text>
          </Button>
          <BottomSheet ref={sheet} snapHeight={550}>
            <BottomSheet.Header title="Transaction date" onPressIcon={close} />
            <BottomSheet.Body>
              <Field standalone dateRange maxDate={today} />
            </BottomSheet.Body>
          </BottomSheet>
        </>
      )
    },
    Fields: () => (
      <View style={styles.fields}>
        <Field
          isClearable
          testID="auction"
          inputTitle="Auction date"
          inputHelpText="From today on, for 60 days"
          minDate={today}
          maxDate={addDays(today, 60)}
          disabledDates={[new Date(Date.UTC(today.getFullYear(), today.getMonth(), today.getDate() + 3))]}
        />
        <Field dateRange testID="available" inputTitle="Available" selectedDates={[today, addDays(today, 9)]} />
        <Field format="mm/yyyy" testID="completion" inputTitle="Completion" placeholder="Choose a month" />
        <Field hasError inputTitle="Auction date" inputHelpText="Choose a later date" selectedDates={[today]} />
        <Field inputDisabled inputTitle="Auction date" selectedDates={[today]} />
      </View>
    )
  }
})

const styles = StyleSheet.create({ fields: { gap: 24, minHeight: 900 } })

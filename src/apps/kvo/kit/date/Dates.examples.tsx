import { dayjs } from '@core/dates/dayjs'
import { examples } from '@vimble/catalogue/Examples'
import { useState } from 'react'
import type { Locale } from '../../base/constants/build'
import type { Duration } from '../../base/dates/autoRepost'
import { Button } from '../button/Button'
import { Sample } from '../examples/Sample'
import { SampleScreen } from '../examples/SampleScreen'
import { Calendar } from './Calendar'
import { CountdownTicker } from './CountdownTicker'
import { DateRangePicker } from './DateRangePicker'
import { DatetimePicker } from './DatetimePicker'

const start = dayjs('2026-02-10')
const press = () => undefined

function Range({ isStartDateEditDisabled = false }) {
  const [isVisible, setVisible] = useState(false)
  const [duration, setDuration] = useState<Duration>({
    start: new Date(2027, 0, 28, 9),
    end: new Date(2027, 1, 3, 23, 59)
  })
  return (
    <>
      <Button
        title={{ name: `${duration.start.toDateString()} - ${duration.end.toDateString()}` }}
        onPress={() => setVisible(true)}
      />
      <DateRangePicker
        id="range"
        isVisible={isVisible}
        duration={duration}
        isStartDateEditDisabled={isStartDateEditDisabled}
        onCancel={() => setVisible(false)}
        onConfirm={chosen => {
          setDuration(chosen)
          setVisible(false)
        }}
      />
    </>
  )
}

function Time() {
  const [isVisible, setVisible] = useState(false)
  const [date, setDate] = useState(new Date(2027, 0, 5, 14, 30))
  return (
    <>
      <Button title={{ name: date.toTimeString().slice(0, 5) }} onPress={() => setVisible(true)} />
      <DatetimePicker
        title="When do you want to repost?"
        mode="time"
        isVisible={isVisible}
        date={date}
        onCancel={() => setVisible(false)}
        onConfirm={chosen => {
          setDate(chosen)
          setVisible(false)
        }}
      />
    </>
  )
}

const month = (locale: Locale) => (
  <Sample locale={locale}>
    <Calendar start={start} end={start.add(12, 'day')} onPressDay={press} />
    <CountdownTicker until={3725} />
  </Sample>
)

export default examples('Kit: dates', { kelvaro: { Calendar } }, () => ({
  'A month': month('en'),
  'A Thai month': month('th'),
  'A range': (
    <SampleScreen height={700}>
      <Range />
      <Range isStartDateEditDisabled />
    </SampleScreen>
  ),
  'A time': (
    <Sample>
      <Time />
    </Sample>
  )
}))

import '../signedIn'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { localeContext } from '../../base/contexts/useLocalize'
import { formatMessageOf } from '../../base/localization/messages'
import { en } from '../../base/texts/signedIn/en'
import { loadIcons } from '../icons/IconDorvelle'
import { NumericTextInputStepper } from './NumericTextInputStepper'

beforeAll(loadIcons)

const change = jest.fn()
beforeEach(() => change.mockClear())

function Days({ first = 0, ...rest }: { first?: number; disabled?: boolean }) {
  const [value, setValue] = useState(first)
  const changeDays = (days: number) => {
    change(days)
    setValue(days)
  }
  return (
    <localeContext.Provider value={{ locale: 'en', formatMessage: formatMessageOf(en) }}>
      <NumericTextInputStepper id="days" value={value} onValueChange={changeDays} {...rest} />
    </localeContext.Provider>
  )
}
const field = () => screen.getByLabelText('Days')

test.each([
  ['007', '7', 7],
  ['0', '', 0],
  ['', '', 0],
  ['1.', '1', 1],
  ['25', '25', 25],
  ['2 days', '2', 2],
  ['-e', '', 0]
])('typing "%s" shows "%s" and reports %d', (typed, shown, reported) => {
  render(<Days first={3} />)
  fireEvent.changeText(field(), typed)
  expect(field().props.value).toBe(shown)
  expect(change).toHaveBeenLastCalledWith(reported)
})

test('only typed numbers can be beyond the limits', () => {
  render(<Days />)
  const press = (name: string) => fireEvent.press(screen.getByTestId(`test-days-${name}`))
  press('minus')
  expect(change).not.toHaveBeenCalled()
  press('plus')
  expect(field().props.value).toBe('1')
  fireEvent.changeText(field(), '25')
  press('plus')
  press('minus')
  expect(change.mock.calls.flat()).toEqual([1, 25, 24])
})

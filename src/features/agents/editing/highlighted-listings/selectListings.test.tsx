import { initializeI18n } from '@core/translations/i18n'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { SelectListings } from './SelectListings'

const data = [{ id: '11' }, { id: '12' }, { id: '13' }]

beforeAll(() => initializeI18n('en-SG'))

test.each([
  { multiselect: true, pressed: 'checkbox-13', chosen: ['12', '13'] },
  { multiselect: true, pressed: 'checkbox-12', chosen: [] },
  { multiselect: false, pressed: 'radio-13', chosen: ['13'] },
  { multiselect: false, pressed: 'radio-12', chosen: ['12'] }
])('with 12 chosen, a press on $pressed leaves $chosen', ({ multiselect, pressed, chosen }) => {
  const onChange = jest.fn()
  render(
    <SelectListings
      data={data}
      multiselect={multiselect}
      searchText=""
      selectedListingIds={['12']}
      onChange={onChange}
    />
  )
  fireEvent.press(screen.getByTestId(pressed))
  // The list would still be at work after the test.
  screen.unmount()
  expect(onChange.mock.calls).toEqual([[chosen]])
})

import '../../shell/signedIn'
import { expectConsoleMessage } from '@sandbox/testing/complaints'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { type ComponentType, useState } from 'react'
import { SCOUTVALE_SEARCH_RESULT_SCREEN } from '../../base/constants/screenNames'
import { en as commonTexts } from '../../base/texts/signedIn/en'
import { AppStore } from '../../stores/AppStore'
import { ScoutvaleFilterScreenNavigationWrapper } from './filters/ScoutvaleFilterScreenNavigationWrapper'
import { UniversalFilterRenderer } from './filters/UniversalFilterRenderer'
import { type FilterDefinition, type FilterValue, getFilterById } from './model/filterConfig'
import { ScoutvaleSearchScreen } from './search/ScoutvaleSearchScreen'
import { en } from './texts/en'

const mockNavigation = { navigate: jest.fn(), goBack: jest.fn() }
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useRoute: () => ({ params: { initialValue: '' } }),
  useFocusEffect: () => undefined
}))

const sandbox = freshSandbox()

const texts = { ...commonTexts, ...en }

async function show(Screen: ComponentType) {
  const store = await signedInStore('agent.sg@example.com')
  render(<Screen />, { wrapper: inKelvaro(store, { texts }) })
  return store.scoutvaleStore
}

interface StatefulFilterProps {
  config: FilterDefinition
  initial: FilterValue
  reports: FilterValue[]
}

/** Renders a filter, and keeps its value. */
function StatefulFilter({ config, initial, reports }: StatefulFilterProps) {
  const [value, setValue] = useState(initial)
  const report = (changed: FilterValue) => {
    reports.push(changed)
    setValue(changed)
  }
  return <UniversalFilterRenderer config={config} value={value} onValueChange={report} />
}

/** Renders a filter, and returns the values that it reports. */
function renderFilter(config: FilterDefinition, initial: FilterValue = '') {
  const reports: FilterValue[] = []
  render(<StatefulFilter config={config} initial={initial} reports={reports} />, {
    wrapper: inKelvaro(new AppStore(), { texts })
  })
  return reports
}

test('a range reports both ends, and only accepts digits', () => {
  const reports = renderFilter(getFilterById('sizeRange')!)
  fireEvent.changeText(screen.getByTestId('test-sizeRange-min-input'), '5')
  fireEvent.changeText(screen.getByTestId('test-sizeRange-max-input'), '9')
  fireEvent.changeText(screen.getByTestId('test-sizeRange-min-input'), '-')
  expect(reports).toEqual(['5-', '5-9', '-9'])
})

test.each<[string, FilterDefinition, FilterValue, string[], FilterValue[]]>([
  ['several', getFilterById('bedrooms')!, ['1', '2'], ['1', '5+'], [['2'], ['2', '5+']]],
  ['one', getFilterById('leaseType')!, 'Freehold', ['Freehold', 'Any'], [['Freehold'], ['']]]
])('chips report the selection if %s can be selected', (_, filter, initial, presses, expected) => {
  const reports = renderFilter(filter, initial)
  for (const label of presses) fireEvent.press(screen.getByText(label))
  expect(reports).toEqual(expected)
})

test('a dropdown switches between all and its first option', () => {
  const options = [{ id: 'x', value: 'x', label: 'X' }]
  const reports = renderFilter({
    id: 'kind',
    type: 'dropdown',
    options,
    showAll: true,
    localization: { allOptionDefault: 'All' }
  })
  for (let press = 0; press < 3; press++) fireEvent.press(screen.getByTestId('test-kind-dropdown-button'))
  expect(reports).toEqual(['All', 'x', 'All'])
})

test('the store keeps the filters, and only its own button clears the place', async () => {
  const scoutvale = await show(ScoutvaleFilterScreenNavigationWrapper)
  const [place] = await scoutvale.loadInitialAutocompleteSuggestions('tampines').then(() => scoutvale.autoCompleteData)
  act(() => scoutvale.setSelectedLocation(place!))
  expect(screen.queryByText('No MOP')).toBeNull()
  fireEvent.press(screen.getByText('HDB'))
  fireEvent.press(screen.getByText('No MOP'))
  expect(scoutvale.filters).toMatchObject({ property_type: 'HDB', mop_status: 'No MOP', location: place?.displayText })

  fireEvent.press(screen.getByTestId('test-filter-accordion-last-sold-since'))
  fireEvent.changeText(screen.getByTestId('test-lastTransactionDateFrom-input'), '20')
  fireEvent.press(screen.getByTestId('test-scoutvale-show'))
  expect(mockNavigation.navigate).not.toHaveBeenCalled()
  screen.getByRole('alert')
  fireEvent.press(screen.getByTestId('test-lastTransactionDateFrom-clear'))
  expect(scoutvale.selectedLocation).toBe(place)
  fireEvent.press(screen.getByTestId('test-scoutvale-show'))
  expect(mockNavigation.navigate).toHaveBeenLastCalledWith(SCOUTVALE_SEARCH_RESULT_SCREEN, {})

  fireEvent.press(screen.getByTestId('test-location-clear'))
  expect([scoutvale.selectedLocation, scoutvale.filters.location]).toEqual([null, ''])
  fireEvent.press(screen.getByTestId('test-scoutvale-reset'))
  expect(scoutvale.filters).toEqual(scoutvale.defaultFilters)
})

test('a failed search can be retried, and the selected place becomes a filter', async () => {
  expectConsoleMessage('sf2/v1/autocomplete')
  const scoutvale = await show(ScoutvaleSearchScreen)
  sandbox().faults.plan({ path: '/sf2/*/autocomplete', kind: '500', times: 1 })
  fireEvent.changeText(screen.getByTestId('test-scoutvale-search-input'), 'tampines lakelet')
  const retry = await waitFor(() => screen.getByTestId('scoutvale-search-failure-retry'))
  expect(screen.queryByText(commonTexts['generic.no.found.title'])).toBeNull()
  fireEvent.press(retry)
  fireEvent.press(await waitFor(() => screen.getByText('Condominium')))
  expect(scoutvale.selectedLocation?.displayText).toBe('Tampines Lakelet')
  expect(scoutvale.filters.location).toBe('Tampines Lakelet')
  expect(mockNavigation.goBack).toHaveBeenCalled()
})

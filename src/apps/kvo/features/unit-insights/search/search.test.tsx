import '../../../shell/signedIn'
import { expectConsoleMessage } from '@sandbox/testing/complaints'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { signedInStore } from '@sandbox/testing/signedInStore'
import type { LocationSuggestion } from '@service/sf2/LocationSuggestion'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { observer } from 'mobx-react-lite'
import { NET_INFO } from '../../../base/constants/screenNames'
import { NavigationService } from '../../../base/navigation/NavigationService'
import { NetworkService } from '../../../base/network/NetworkService'
import type { AppStore } from '../../../stores/AppStore'
import { SearchLocationItem } from './SearchLocationItem'
import { fetchAutocompleteSuggestions } from './suggestions'
import { useSuggestions } from './useSuggestions'

const sandbox = freshSandbox()
let store: AppStore
const path = '/sf2/v1/autocomplete'
const Frame = inKelvaro(() => store)

beforeEach(async () => {
  store = await signedInStore()
})

test('suggests HDB flats and condos, and ignores blank texts', async () => {
  const get = jest.spyOn(NetworkService, 'get').mockClear()
  expect(await fetchAutocompleteSuggestions('  ', 1)).toEqual([])
  expect(get).not.toHaveBeenCalled()
  const found = await fetchAutocompleteSuggestions('tampines ', 1)
  expect(get.mock.calls[0]![0]).toBe(
    '/autocomplete?marketplace=kvosg&query=tampines+&page=1&propertyTypeGroup=HDB,CONDO'
  )
  expect(new Set(found.map(({ properties }) => properties.propertyTypeGroup))).toEqual(new Set(['HDB', 'CONDO']))
})

let search: ReturnType<typeof useSuggestions>
const Search = observer(() => {
  search = useSuggestions()
  return null
})
const names = () => search.found?.map(({ displayText }) => displayText)

test('only shows results for the latest text, and none after a failure', async () => {
  expectConsoleMessage('"status":404', '"status":503')
  const open = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => undefined)
  render(<Search />, { wrapper: Frame })
  act(() => search.changeText('valley'))
  await waitFor(() => expect(names()).toContain('Valley Meridian'))
  act(() => search.changeText('greenterrace'))
  expect([search.found, search.isLoading]).toEqual([undefined, true])
  await waitFor(() => expect(names()).toEqual(['Tampines GreenTerrace']))
  // A trailing space doesn't start a new search.
  act(() => search.changeText('greenterrace '))
  expect(names()).toEqual(['Tampines GreenTerrace'])

  sandbox().faults.plan({ path, kind: '404', times: 1 })
  act(() => search.changeText('valley'))
  await waitFor(() => expect(search.hasFailed).toBe(true))
  expect(search.found).toBeUndefined()
  expect(open).not.toHaveBeenCalled()

  sandbox().faults.plan({ path, kind: '503', times: 1 })
  act(() => search.changeText('valley m'))
  await waitFor(() => expect(open).toHaveBeenCalledWith(NET_INFO, { onTryAgain: store.unitInsightsData.tryAgain }))
  act(() => store.unitInsightsData.tryAgain())
  await waitFor(() => expect(names()).toEqual(['Valley Meridian']))

  // A failed search isn't retried after the agent has cleared the text.
  sandbox().faults.plan({ path, kind: '404', times: 1 })
  act(() => search.changeText('lakelet'))
  await waitFor(() => expect(search.hasFailed).toBe(true))
  act(() => search.changeText(''))
  await act(async () => {
    store.unitInsightsData.tryAgain()
    await new Promise(resolve => setTimeout(resolve, 100))
  })
  expect(search.found).toBeUndefined()
})

async function show(name: string, props: Partial<Parameters<typeof SearchLocationItem>[0]> = {}) {
  const [item] = (await fetchAutocompleteSuggestions(name, 1)) as [LocationSuggestion]
  render(<SearchLocationItem searchText={name} item={item} {...props} />, { wrapper: Frame })
  return item
}

test('a pressed suggestion loads its project once, and a failure selects nothing', async () => {
  expectConsoleMessage('project-details/v1/project')
  const { unitInsightsData: data } = store
  jest.spyOn(NavigationService, 'navigate').mockImplementation(() => undefined)
  const onProjectStored = jest.fn()
  await show('Valley Meridian', { showApplyButton: false, onProjectStored })
  const get = jest.spyOn(NetworkService, 'get').mockClear()
  sandbox().faults.plan({ path: '/project-details/v1/project', kind: '404', times: 1 })
  fireEvent.press(screen.getByRole('button'))
  fireEvent.press(screen.getByRole('button'))
  await waitFor(() => expect(data.projectDetailsError).toBe(true))
  expect([data.projectDetails, onProjectStored.mock.calls.length, get.mock.calls.length]).toEqual([undefined, 0, 1])

  act(data.tryAgain)
  await waitFor(() => expect(onProjectStored).toHaveBeenCalledTimes(1))
  expect(data).toMatchObject({ projectDetails: { name: 'Valley Meridian' }, projectDetailsError: false })
  expect(store.filterViewModel.searchCriteria.autoSuggestionItem).toBeUndefined()
})

test('passes a suggestion to the market watch or, with its details, to a callback', async () => {
  const item = await show('Valley Meridian')
  fireEvent.press(screen.getByRole('button'))
  const { searchCriteria } = store.filterViewModel
  await waitFor(() => expect(searchCriteria.autoSuggestionItem?.objectId).toBe(item.objectId))
  screen.unmount()

  const onLocationSelect = jest.fn()
  await show('Valley Meridian', { onLocationSelect })
  fireEvent.press(screen.getByRole('button'))
  await waitFor(() => expect(onLocationSelect).toHaveBeenCalledWith({ ...item, details: expect.anything() }))
})

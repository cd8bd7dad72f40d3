import { allowReports } from '@sandbox/testing/allowReports'
import '../../../shell/signedIn'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { waitUntilGone } from '@sandbox/testing/waitUntilGone'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { runInAction } from 'mobx'
import { fetchMessages } from '../../../base/localization/messages'
import { loadIcons } from '../../../kit/icons/IconDorvelle'
import type { AppStore } from '../../../stores/AppStore'
import '../editorStore'
import { Screen } from '../model/Screen'
import { FieldFrame } from './FieldFrame'
import { Form } from './Form'

jest.mock('./FieldFrame', () => ({ FieldFrame: jest.fn(jest.requireActual('./FieldFrame').FieldFrame) }))
allowReports()
const sandbox = freshSandbox()
beforeAll(loadIcons)
const snackbar = { show: jest.fn(), close: jest.fn() }
let store: AppStore

beforeEach(async () => {
  jest.clearAllMocks()
  store = await signedInStore()
  const { editListing: editor, features, referenceDataUpdater } = store
  runInAction(() => {
    features.data = { ...features.data, 'listing-creation-v3': true, 'lcv3-full-rollout': false }
  })
  await referenceDataUpdater.updateReferenceDataIfNeeded()
  editor.open()
})

async function renderStep(step: Screen) {
  const { editListing: editor } = store
  editor.moveToScreen(step)
  await editor.show()
  render(<Form screen={step} />, { wrapper: inKelvaro(store, { texts: await fetchMessages('en'), snackbar }) })
}

test('a price on request needs no amount', async () => {
  const { editListing: editor } = store
  await renderStep(Screen.UnitDetails)
  const choosePriceType = (code: string) =>
    act(() => editor.unitDetailScreen.change(editor.unitDetailScreen.getRecord('priceType')!, code))
  screen.getByText('*')
  choosePriceType('POA')
  await waitUntilGone(() => screen.queryByTestId('test-field-price-input'))
  expect(screen.queryByText('*')).toBeNull()
  choosePriceType('ASK')
  await screen.findByTestId('test-field-price-input')
  screen.getByText('*')
})

test('a keystroke rerenders only its own field', async () => {
  const { unitDetailScreen: step } = store.editListing
  await renderStep(Screen.UnitDetails)
  const type = (value: string) =>
    act(async () => {
      step.change(step.getRecord('listerName')!, value)
      await new Promise(resolve => setTimeout(resolve))
    })
  await type('N')
  jest.mocked(FieldFrame).mockClear()
  await type('Ne')
  expect(new Set(jest.mocked(FieldFrame).mock.calls.map(([{ fieldProps }]) => fieldProps.field.name))).toEqual(
    new Set(['listerName'])
  )
})

test('HTML entities are decoded for display and counting', async () => {
  store.editListing.edit(listing => {
    listing.localizedDescription = 'Bright &amp; quiet'
  })
  await renderStep(Screen.UnitDetails)
  expect(screen.getByTestId('test-field-description').props.accessibilityLabel).toContain('Bright & quiet')
  screen.getByText('14/2000')
})

const choose = () => fireEvent.press(screen.getByRole('switch'))
const message = () => snackbar.show.mock.calls.at(-1)?.[0].message

test('switching to the newer editor reports success and failure', async () => {
  await renderStep(Screen.Location)
  sandbox().faults.plan({ path: '/agent-api/v3/agent', kind: '500', times: 1 })
  choose()
  await waitFor(() => expect(message()).toContain('Something went wrong'))
  expect(store.profile.profileData.isListingV3FlowOpted).toBeFalsy()
  choose()
  await waitFor(() => expect(store.profile.profileData.isListingV3FlowOpted).toBe(true))
  expect(message()).toContain('next listings open in the new editor')
})

test('the profile isn’t loaded again after the agent has signed out', async () => {
  await renderStep(Screen.Location)
  const profiles = () => sandbox().requests.filter(({ method, path }) => method === 'GET' && /\/agent\/\d+$/.test(path))
  const { length } = profiles()
  choose()
  act(() => store.clearStore())
  await waitFor(() => expect(sandbox().requests.some(({ method }) => method === 'PATCH')).toBe(true))
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(length).toBeGreaterThan(0)
  expect(profiles()).toHaveLength(length)
  expect(snackbar.show).not.toHaveBeenCalled()
})

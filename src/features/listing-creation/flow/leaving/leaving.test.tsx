import { backportListingManagementSyncSubject } from '@core/host-bridge/hostBridge'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { editsAtom, settleEditsAtom } from '../../fields/edits'
import { Screen } from '../Screen'
import { openFlow } from '../testing/openFlow'

const sandbox = freshSandbox()

const exit = () => act(async () => fireEvent.press(screen.getAllByRole('button', { name: 'Leave' })[0]!))
const isGone = () => screen.findByText('Lists')

async function open() {
  const opened = await openFlow(sandbox(), { screen: Screen.Description })
  await opened.at(Screen.Description)
  return opened
}

test('a draft without answers is left without a question, also after one was typed and taken away', async () => {
  const { listings, id } = await open()
  await act(async () => void (await listings.updateStreet(id(), '')))
  await exit()
  await isGone()
})

test('an edit that is still on its way is not lost unasked; staying keeps it', async () => {
  const { listings, id, flow } = await open()
  flow()
    .get(editsAtom)
    .run(async () => {
      await new Promise(resolve => setTimeout(resolve, 20))
      await listings.updateStreet(id(), 'Orchard Road')
    })
  await exit()
  await screen.findByText('Leave without saving?')
  fireEvent.press(screen.getByText('Keep editing'))
  await exit()
  await screen.findByText('Leave without saving?')
  await act(() => flow().set(settleEditsAtom))
  fireEvent.press(screen.getByTestId('test-exit-secondary-button'))
  await isGone()
})

test('an agent saves and leaves, and the flavour hears of it once', async () => {
  const told = jest.fn()
  const subscription = backportListingManagementSyncSubject.subscribe(told)
  const { world } = sandbox()
  const ownListings = () => world.listingsOf(world.agentNamed('agent.sg@example.com').id).length
  const before = ownListings()
  const { write } = await open()
  await write('Corner unit')
  await exit()
  fireEvent.press(await screen.findByText('Save and leave'))
  await isGone()
  expect(told).toHaveBeenCalledTimes(1)
  expect(ownListings()).toBe(before + 1)
  subscription.unsubscribe()
})

import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { act, screen, waitFor } from '@testing-library/react-native'
import { useEffect, useImperativeHandle } from 'react'
import { Alert, BackHandler } from 'react-native'
import { receiveLink, setLinkHandler } from '../../../base/links/deepLinks'
import { openScreen } from '../../../base/navigation/openScreen'
import { LISTING_CREATION_STEP1, LISTING_CREATION_V3 } from '../../../base/navigation/screenNames'
import type { SignedPageProps } from '../../../kit/web/SignedPage'
import { pressAlertButton } from '../testing/actions'
import { renderEditors } from '../testing/renderEditors'
import { ListingCreationV3 } from './ListingCreationV3'

const send = jest.fn()
let page: SignedPageProps

function MockSignedPage(props: SignedPageProps) {
  useImperativeHandle(props.ref, () => ({ send, reload: jest.fn(), run: jest.fn() }))
  useEffect(() => {
    page = props
  })
  return null
}
jest.mock('../../../kit/web/SignedPage', () => ({ SignedPage: (props: SignedPageProps) => MockSignedPage(props) }))

const sandbox = freshSandbox()
const listen = jest.spyOn(BackHandler, 'addEventListener')
const Step = () => null

async function open(params?: object) {
  send.mockReset()
  const app = await renderEditors({
    sandbox,
    screens: { [LISTING_CREATION_V3]: ListingCreationV3, [LISTING_CREATION_STEP1]: Step }
  })
  await act(async () => openScreen(LISTING_CREATION_V3, params))
  return app
}
const say = (message: unknown) => act(async () => page.onMessage!(JSON.stringify(message)))
const pressBack = () => act(async () => void listen.mock.lastCall![1]())

test.each([
  [undefined, ''],
  [{ step: 'unit-details' }, ''],
  [{ id: 42, step: 'unit-details' }, '/42#/unit-details']
])('%j opens the page at "%s"', async (params, path) => {
  await open(params)
  expect(page.address.split('/add-listing')[1]).toBe(path)
})

test('once the page has loaded, it decides where Back leads', async () => {
  const { openRoutes } = await open()
  const close = () => screen.queryByRole('button', { name: 'Close' })
  expect(close()).toBeTruthy()
  act(() => page.onLoad!())
  expect(close()).toBeNull()
  await pressBack()
  await pressBack()
  expect(send.mock.calls).toEqual(Array(2).fill(['handleWebviewMessage', { action: 'goToPreviousStep' }]))
  expect(openRoutes()).toEqual([LISTING_CREATION_V3])
  act(() => page.onError!())
  expect(close()).toBeTruthy()
})

test.each([
  [{ page: 'lm', status: 'DRAFT' }, { status: 'draft' }],
  [{ page: 'lm', status: 'SCR' }, { status: 'online' }]
])('%j opens the listings with %j', async (payload, params) => {
  const { container } = await open()
  await say({ action: 'handleRedirection', payload })
  expect(container.getCurrentRoute()).toMatchObject({ name: 'Listings', params })
})

test('the older editor starts with a new listing', async () => {
  const { container, states, openRoutes } = await open({ id: 42 })
  await act(async () => states.current.creation.setListingId('7'))
  await say({ action: 'handleRedirection', payload: { page: 'lcv2' } })
  expect(container.getCurrentRoute()?.name).toBe(LISTING_CREATION_STEP1)
  expect(states.current.creation.listingId).toBeNull()
  expect(openRoutes()).toEqual([LISTING_CREATION_STEP1])
})

test.each([
  { action: 'handleRedirection', payload: { page: 'elsewhere' } },
  { action: 'handleRedirection', payload: { page: 'creditConversionSummaryKVO', url: 'javascript:alert(1)' } }
])('%j opens nothing', async message => {
  const { openRoutes } = await open()
  await say(message)
  expect(openRoutes()).toEqual([LISTING_CREATION_V3])
})

test.each([
  ['has loaded', () => page.onLoad!()],
  ['is in use, although a photo is still loading', () => page.onTyping!()]
])('a link asks before it closes a page that %s, and is dropped if the agent stays', async (_, arrive) => {
  const ask = jest.spyOn(Alert, 'alert').mockReset()
  const follow = jest.fn()
  const end = setLinkHandler(follow)
  const { openRoutes } = await open()
  act(arrive)
  await act(async () => receiveLink('one'))
  await pressAlertButton('cancel')
  expect(openRoutes()).toEqual([LISTING_CREATION_V3])
  await act(async () => receiveLink('two'))
  expect(ask).toHaveBeenCalledTimes(2)
  await pressAlertButton('leave_page')
  await waitFor(() => expect(follow.mock.calls).toEqual([['two']]))
  end()
})

test('the screen closes once, whatever else the page sends', async () => {
  const { container, openRoutes } = await open()
  await act(async () => container.navigate(LISTING_CREATION_V3, { id: 42, statusCode: 2 }))
  const listing = { openRoutes: openRoutes() }
  await say({ action: 'handleExit' })
  await say({ action: 'handleExit' })
  await say('nothing')
  expect(openRoutes()).toEqual(listing.openRoutes)
  await waitFor(() => expect(openRoutes()).toEqual([]))
})

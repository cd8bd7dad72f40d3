import { openURL } from 'expo-linking'
import { Platform } from 'react-native'
import { openExternally, openExternallyOnceKnown } from './outsideLinks'

jest.mock('expo-linking', () => ({ openURL: jest.fn() }))

const open = jest.fn()
beforeEach(() => {
  jest.resetAllMocks()
  jest.replaceProperty(Platform, 'OS', 'web')
  Object.assign(window, { open })
})

test.each([
  ['HTTPS://dorvelle.test/a', {}, 'tab', true],
  ['https://dorvelle.test/a', null, 'tab', false],
  ['mailto:dana@example.com', {}, 'other app', true],
  [' JavaScript:alert(1)', {}, undefined, false],
  ['data:text/html,hello', {}, undefined, false],
  ['listing/1', {}, undefined, false]
])('in browsers, %s with the tab %j opens in: %s', async (address, tab, place, isOpened) => {
  open.mockReturnValue(tab)
  expect(await openExternally(address)).toBe(isOpened)
  const used = [open.mock.calls.length > 0 && 'tab', jest.mocked(openURL).mock.calls.length > 0 && 'other app']
  expect(used.find(Boolean) || undefined).toBe(place)
})

test.each([
  ['https://dorvelle.test/check', true, [['https://dorvelle.test/check']]],
  ['javascript:alert(1)', false, []],
  [null, false, []]
])('opens the tab before the address %s is known, and closes it if unused', async (address, isOpened, replacements) => {
  const tab = { opener: window, location: { replace: jest.fn() }, close: jest.fn() }
  open.mockReturnValue(tab)
  const opening = openExternallyOnceKnown(Promise.resolve(address))
  expect(open).toHaveBeenCalledTimes(1)
  expect([await opening, tab.location.replace.mock.calls, tab.close.mock.calls.length]).toEqual([
    isOpened,
    replacements,
    isOpened ? 0 : 1
  ])
})

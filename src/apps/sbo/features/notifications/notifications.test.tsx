/*
 * Tests where a pressed notification leads and how often the permission prompt appears. The first
 * test replaces the navigator and Linking with recorders, so in-app and outside targets end up in
 * one list. The second mounts the provider four times in a fixed order, because a start relies on
 * the flag that the earlier ones left in storage.
 */
import { waitUntilGone } from '@sandbox/testing/waitUntilGone'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Linking, Text } from 'react-native'
import { setNavigator } from '../../base/navigation/openScreen'
import { Notification } from '../../base/services/Notification'
import { StringifyAsyncStorage } from '../../base/storage/StringifyAsyncStorage'
import { addTexts } from '../../base/texts/translate'
import { NotificationsProvider } from './NotificationsProvider'
import { openNotification } from './openNotification'
import { texts } from './texts'

beforeAll(() => addTexts(texts))

const app = 'sembriomy-pro://app'
// The profile path has no entry in the screens map and falls back to Dashboard; a type other than
// general, or an empty link, opens nothing.
test.each([
  [`${app}/subscription`, 'general', 'Subscription'],
  [`${app}/listings`, 'general', 'Listings'],
  [`${app}/profile`, 'general', 'Dashboard'],
  [`${app}/subscription`, 'banner', undefined],
  ['', 'general', undefined],
  ['https://example.com', 'general', 'https://example.com']
])('a notification for "%s" of the type %s opens %s', async (deeplink, type, target) => {
  const opened: string[] = []
  const dispatch = ({ payload }: { payload?: object }) => void opened.push((payload as { name: string }).name)
  setNavigator({ dispatch } as never, {})
  jest.spyOn(Linking, 'openURL').mockImplementation(async address => void opened.push(address))
  await openNotification({ id: '1', deeplink, clicked: false, extras: { type } })
  expect(opened).toEqual(target ? [target] : [])
})

test('agents are asked once after each sign-in to allow notifications', async () => {
  const isGranted = jest.spyOn(Notification, 'isNotificationPermissionGranted').mockResolvedValue(false)
  const begin = async () => {
    const app = render(
      <NotificationsProvider>
        <Text>The app</Text>
      </NotificationsProvider>
    )
    // Gives the storage reads and the lazily loaded prompt time to finish; without the wait, the
    // checks for an absent prompt could pass too early.
    await act(() => new Promise(resolve => setTimeout(resolve, 50)))
    return app
  }
  const first = await begin()
  fireEvent.press(await screen.findByText(texts.notification_permission_prompt_negative_button))
  await waitUntilGone(() => screen.queryByText(texts.notification_permission_prompt_title))
  first.unmount()
  const second = await begin()
  expect(screen.queryByText(texts.notification_permission_prompt_title)).toBeNull()
  second.unmount()

  // The last step relies on this call to drop the stored flag. While permission is granted no new
  // one is written, so the fourth start asks again.
  await StringifyAsyncStorage.clearToken()
  isGranted.mockResolvedValue(true)
  const third = await begin()
  expect(screen.queryByText(texts.notification_permission_prompt_title)).toBeNull()
  third.unmount()

  isGranted.mockResolvedValue(false)
  await begin()
  await screen.findByText(texts.notification_permission_prompt_title)
})

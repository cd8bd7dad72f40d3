import { openURL } from 'expo-linking'
import { Platform } from 'react-native'
import { DeeplinkLine, DeeplinkWhatsapp } from './chatApps'

jest.mock('expo-linking', () => ({ openURL: jest.fn() }))

const opened = () => jest.mocked(openURL).mock.calls.map(([address]) => address)

beforeEach(() => jest.clearAllMocks())

describe('a conversation opens in the chat app', () => {
  test.each([
    [
      () => DeeplinkWhatsapp.link({ message: 'Hi%20there', phone: '+65 0000 0100' }),
      'whatsapp://send?text=Hi%20there&phone=+6500000100'
    ],
    [
      () => DeeplinkWhatsapp.link({ message: 'Hi', phone: '+60 12-345 6789' }),
      'whatsapp://send?text=Hi&phone=+60123456789'
    ],
    [() => DeeplinkWhatsapp.link({ message: 'Hi', phone: 6500000100 }), 'whatsapp://send?text=Hi&phone=6500000100'],
    [
      () => DeeplinkWhatsapp.link({ message: 'Hi', whatsappUsername: 'dorvelle' }),
      'whatsapp://send?text=Hi&username=dorvelle'
    ],
    [() => DeeplinkLine.link({ lineId: 'dorvelle' }), 'line://ti/p/~dorvelle'],
    [() => DeeplinkLine.link({}), 'line://']
  ])('%#', async (link, address) => {
    await link()
    expect(opened()).toEqual([address])
  })

  test.each([
    ['android', ['line://', 'market://details?id=jp.naver.line.android']],
    ['ios', ['line://', 'itms-apps://apps.apple.com/us/app/apple-store/443904275?mt=8']],
    ['web', ['line://']]
  ] as const)('where it is missing on %s, its page in the store does', async (platform, addresses) => {
    jest.replaceProperty(Platform, 'OS', platform)
    jest.mocked(openURL).mockRejectedValueOnce(new Error('No app'))
    await DeeplinkLine.link({})
    expect(opened()).toEqual(addresses)
  })

  test('in browsers, which cannot tell whether LINE is installed, opens LINE’s web page', async () => {
    jest.replaceProperty(Platform, 'OS', 'web')
    window.open = jest.fn().mockReturnValue({})
    expect(await DeeplinkLine.link({ lineId: 'dorvelle' })).toBe(true)
    expect(window.open).toHaveBeenCalledWith('https://line.me/ti/p/~dorvelle', '_blank')
  })
})

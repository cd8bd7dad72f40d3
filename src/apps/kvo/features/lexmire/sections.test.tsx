import '../../shell/signedIn'
import { openOutside } from '@platform/outsideLinks'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { localeContext } from '../../base/contexts/useLocalize'
import { formatMessageOf } from '../../base/localization/messages'
import { en as commonTexts } from '../../base/texts/signedIn/en'
import { StoreProvider } from '../../stores/StoreProvider'
import { Lexmire } from './Lexmire'
import { en as hubTexts } from './texts/en'
import { en as widgetTexts } from './widgets/texts/en'

jest.mock('@platform/outsideLinks')

freshSandbox()

const texts = {
  locale: 'en' as const,
  formatMessage: formatMessageOf({ ...commonTexts, ...hubTexts, ...widgetTexts })
}

const insets = { top: 0, right: 0, bottom: 0, left: 0 }

async function openAs(kind: string) {
  const store = await signedInStore(`${kind}.sg@example.com`)
  render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets }}>
      <StoreProvider value={store}>
        <localeContext.Provider value={texts}>
          <Lexmire />
        </localeContext.Provider>
      </StoreProvider>
    </SafeAreaProvider>
  )
  await screen.findByTestId('test-lexmire-promo')
}

const sections = ['heg-widget', 'promo', 'subscribed-modules', 'recommended-modules', 'teaser', 'faq']

test.each([
  ['agent', ['heg-widget', 'promo', 'subscribed-modules', 'recommended-modules', 'faq']],
  ['few', ['heg-widget', 'promo', 'recommended-modules', 'teaser', 'faq']],
  ['corporate', ['heg-widget', 'promo', 'subscribed-modules']],
  ['new', ['heg-widget', 'promo', 'recommended-modules', 'teaser', 'faq']]
])('the agent "%s" sees what the sign-in allows', async (kind, expected) => {
  await openAs(kind)
  expect(sections.filter(id => screen.queryByTestId(`test-lexmire-${id}`))).toEqual(expected)
})

test('a double press opens a film once', async () => {
  await openAs('new')
  const watch = screen.getByLabelText('See it in action: Most in Demand Analysis')
  fireEvent.press(watch)
  fireEvent.press(watch)
  expect(openOutside).toHaveBeenCalledTimes(1)
  expect(openOutside).toHaveBeenCalledWith(expect.stringMatching(/\/watch\?v=H0lFL_vkDK4$/))
})

import '../signedIn'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ScrollView } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { idAsText, localeContext } from '../../base/contexts/useLocalize'
import { Deck, type DeckPage } from './Deck'
import { ImageCarousal } from './ImageCarousal'

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 }
}
const formatMessage = idAsText

test.each([
  [0, false, 0],
  [1, false, 1],
  [3, false, 3],
  [3, true, 0]
])('%d images, without controls: %s, have %d dots', (count, hideMediaControllers, dots) => {
  render(<ImageCarousal media={Array(count).fill('a.png')} hideMediaControllers={hideMediaControllers} />)
  expect(screen.queryAllByTestId('page-dot', { includeHiddenElements: true })).toHaveLength(dots)
  expect(screen.UNSAFE_queryAllByType(ScrollView)).toHaveLength(count ? 1 : 0)
})

test('"next" turns the page, all other buttons end the introduction', () => {
  const page = { foreground: 1, title: 'common.hello', description: 'common.plus' } as const
  const pages: DeckPage[] = [
    { ...page, id: '1', cta: 'common.next' },
    { ...page, id: '2', cta: 'common.skip' },
    { ...page, id: '3', cta: 'common.next' }
  ]
  const onEnd = jest.fn()
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <localeContext.Provider value={{ formatMessage, locale: 'en' }}>
        <Deck pages={pages} onEnd={onEnd} />
      </localeContext.Provider>
    </SafeAreaProvider>
  )
  const strip = screen.UNSAFE_getByType(ScrollView)
  const swipeTo = (page: number) =>
    fireEvent.scroll(strip, { nativeEvent: { contentOffset: { x: page * strip.props.style.width, y: 0 } } })

  swipeTo(1)
  fireEvent.press(screen.getByText('common.skip'))
  expect(onEnd).toHaveBeenCalledTimes(1)
  // "Next" on the last page ends the introduction.
  swipeTo(2)
  fireEvent.press(screen.getByText('common.next'))
  expect(onEnd).toHaveBeenCalledTimes(2)
  swipeTo(0)
  fireEvent.press(screen.getByText('common.next'))
  screen.getByText('common.skip')
  expect(onEnd).toHaveBeenCalledTimes(2)
  // The arrows beside the dots turn pages without swiping.
  fireEvent.press(screen.getByLabelText('Previous'))
  screen.getByText('common.next')
  fireEvent.press(screen.getByLabelText('Next'))
  screen.getByText('common.skip')
})

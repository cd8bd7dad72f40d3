import { callInPage, getJavaScriptToInject } from './playerScript'

test('the app starts and stops a page’s video, and is notified of both', () => {
  jest.useFakeTimers()
  const post = jest.fn()
  const listeners: Record<string, () => void> = {}
  const film = {
    play: jest.fn(),
    pause: jest.fn(),
    addEventListener: (event: string, hear: () => void) => {
      listeners[event] = hear
    }
  }
  const found: { film?: typeof film } = {}
  const page = { ReactNativeWebView: { postMessage: post } }
  const run = (script: string) =>
    new Function('window', 'document', script)(page, { querySelector: () => found.film ?? null })

  run(callInPage('playVideo'))
  run(getJavaScriptToInject())
  // The page adds its video later.
  found.film = film
  jest.advanceTimersByTime(300)
  run(callInPage('playVideo'))
  run(callInPage('pauseVideo'))
  expect([film.play.mock.calls.length, film.pause.mock.calls.length]).toEqual([1, 1])
  for (const event of ['play', 'pause', 'ended']) listeners[event]!()
  expect(post.mock.calls).toEqual([['videoPlaying'], ['videoPaused'], ['videoEnded']])
})

import { networkState } from '@platform/network/networkState'
import { act, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Text } from 'react-native'
import { lazyComponent, missingScriptContext, waitingScreenContext } from './lazyComponent'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const Drawing = () => <Text>drawing</Text>
const Placeholder = () => <Text>waiting</Text>

it('retries until the script has loaded, and then renders immediately', async () => {
  const fetchScript = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(Drawing)
  const Lazy = lazyComponent(fetchScript, Placeholder)

  const { unmount } = render(<Lazy />)
  await act(() => jest.advanceTimersByTimeAsync(0))
  screen.getByText('waiting')
  await act(() => jest.advanceTimersByTimeAsync(2000))
  screen.getByText('drawing')

  unmount()
  render(<Lazy />)
  screen.getByText('drawing')
  expect(fetchScript).toHaveBeenCalledTimes(2)
})

it.each([0, 1000])('stops retrying when unmounted %i ms after the first attempt', async time => {
  const fetchScript = jest.fn().mockRejectedValue(new Error('offline'))
  const Lazy = lazyComponent(fetchScript)

  const { unmount } = render(<Lazy />)
  if (time) await act(() => jest.advanceTimersByTimeAsync(time))
  unmount()
  await jest.advanceTimersByTimeAsync(10_000)
  expect(fetchScript).toHaveBeenCalledTimes(1)
})

it('shows a waiting screen, but only after a while', async () => {
  const after = (time: number, Content: () => ReactNode) =>
    lazyComponent(() => new Promise<typeof Content>(resolve => setTimeout(resolve, time, Content)))
  const LazyDrawing = after(1000, Drawing)
  const Screen = after(1000, () => (
    <>
      <Text>screen</Text>
      <LazyDrawing />
    </>
  ))
  render(
    <waitingScreenContext.Provider value={Placeholder}>
      <Screen />
    </waitingScreenContext.Provider>
  )
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(screen.queryByText('waiting')).toBeNull()
  await act(() => jest.advanceTimersByTimeAsync(400))
  screen.getByText('waiting')
  await act(() => jest.advanceTimersByTimeAsync(1000))
  screen.getByText('screen')
  // Late components inside the screen aren't screens themselves.
  expect(screen.queryByText('waiting')).toBeNull()
})

describe('a script that can’t be loaded', () => {
  const Missing = () => <Text>missing</Text>
  const open = async (Lazy: ReturnType<typeof lazyComponent>, seconds: number) => {
    render(
      <missingScriptContext.Provider value={Missing}>
        <Lazy />
      </missingScriptContext.Provider>
    )
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
  }
  const state = (isConnected: boolean) => ({ isConnected, isInternetReachable: isConnected })
  afterEach(() => jest.restoreAllMocks())

  it('shows an error after three attempts online, and renders if it loads after all', async () => {
    jest.spyOn(networkState, 'fetch').mockResolvedValue(state(true))
    const fetchScript = jest.fn().mockRejectedValue(new Error('404'))
    await open(lazyComponent(fetchScript, Placeholder), 3)
    screen.getByText('waiting')
    await act(() => jest.advanceTimersByTimeAsync(1000))
    screen.getByText('missing')

    fetchScript.mockResolvedValue(Drawing)
    await act(() => jest.advanceTimersByTimeAsync(2000))
    screen.getByText('drawing')
  })

  it('keeps the screen’s title and way back', async () => {
    jest.spyOn(networkState, 'fetch').mockResolvedValue(state(true))
    const Titled = ({ children }: { children?: ReactNode }) => (
      <>
        <Text>title</Text>
        {children}
      </>
    )
    const Screen = lazyComponent(jest.fn().mockRejectedValue(new Error('404')))
    const ScreenWithHeader = Object.assign(
      () => (
        <waitingScreenContext.Provider value={Titled}>
          <Screen />
        </waitingScreenContext.Provider>
      ),
      { load: Screen.load }
    )
    await open(ScreenWithHeader, 5)
    screen.getByText('title')
    screen.getByText('missing')
  })

  it('is requested less and less often', async () => {
    jest.spyOn(networkState, 'fetch').mockResolvedValue(state(true))
    const fetchScript = jest.fn().mockRejectedValue(new Error('404'))
    await open(lazyComponent(fetchScript), 600)
    expect(fetchScript.mock.calls.length).toBeLessThan(20)
  })

  it.each([
    ['while the browser is offline', false, {}],
    ['for invisible components', true, { isUnseen: true }]
  ])('shows no error %s', async (_, isConnected, options) => {
    jest.spyOn(networkState, 'fetch').mockResolvedValue(state(isConnected))
    await open(lazyComponent(jest.fn().mockRejectedValue(new Error('no answer')), Placeholder, options), 20)
    screen.getByText('waiting')
  })
})

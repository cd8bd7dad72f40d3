import { networkState } from '@platform/networkState'
import { act, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Text } from 'react-native'
import { late, missingScriptContext, waitingScreenContext } from './late'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const Drawing = () => <Text>drawing</Text>
const Waiting = () => <Text>waiting</Text>

it('tries again until the script arrives, and draws at once from then on', async () => {
  const fetchScript = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(Drawing)
  const Late = late(fetchScript, Waiting)

  const { unmount } = render(<Late />)
  await act(() => jest.advanceTimersByTimeAsync(0))
  screen.getByText('waiting')
  await act(() => jest.advanceTimersByTimeAsync(2000))
  screen.getByText('drawing')

  unmount()
  render(<Late />)
  screen.getByText('drawing')
  expect(fetchScript).toHaveBeenCalledTimes(2)
})

it.each([0, 1000])('gives up once it is gone, %i ms after its first try', async time => {
  const fetchScript = jest.fn().mockRejectedValue(new Error('offline'))
  const Late = late(fetchScript)

  const { unmount } = render(<Late />)
  if (time) await act(() => jest.advanceTimersByTimeAsync(time))
  unmount()
  await jest.advanceTimersByTimeAsync(10_000)
  expect(fetchScript).toHaveBeenCalledTimes(1)
})

it('lets a screen say that it is on its way, but only if that takes a while', async () => {
  const after = (time: number, Content: () => ReactNode) =>
    late(() => new Promise<typeof Content>(resolve => setTimeout(resolve, time, Content)))
  const Piece = after(1000, Drawing)
  const Screen = after(1000, () => (
    <>
      <Text>screen</Text>
      <Piece />
    </>
  ))
  render(
    <waitingScreenContext.Provider value={Waiting}>
      <Screen />
    </waitingScreenContext.Provider>
  )
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(screen.queryByText('waiting')).toBeNull()
  await act(() => jest.advanceTimersByTimeAsync(400))
  screen.getByText('waiting')
  await act(() => jest.advanceTimersByTimeAsync(1000))
  screen.getByText('screen')
  // What is late within it is no screen.
  expect(screen.queryByText('waiting')).toBeNull()
})

describe('a script that does not arrive', () => {
  const Missing = () => <Text>missing</Text>
  const open = async (Late: ReturnType<typeof late>, seconds: number) => {
    render(
      <missingScriptContext.Provider value={Missing}>
        <Late />
      </missingScriptContext.Provider>
    )
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
  }
  const state = (isConnected: boolean) => ({ isConnected, isInternetReachable: isConnected })
  afterEach(() => jest.restoreAllMocks())

  it('is told after three tries online, and drawn if it arrives after all', async () => {
    jest.spyOn(networkState, 'fetch').mockResolvedValue(state(true))
    const fetchScript = jest.fn().mockRejectedValue(new Error('404'))
    await open(late(fetchScript, Waiting), 3)
    screen.getByText('waiting')
    await act(() => jest.advanceTimersByTimeAsync(1000))
    screen.getByText('missing')

    fetchScript.mockResolvedValue(Drawing)
    await act(() => jest.advanceTimersByTimeAsync(2000))
    screen.getByText('drawing')
  })

  it('leaves a screen its title and its way back', async () => {
    jest.spyOn(networkState, 'fetch').mockResolvedValue(state(true))
    const Titled = ({ children }: { children?: ReactNode }) => (
      <>
        <Text>title</Text>
        {children}
      </>
    )
    const Screen = late(jest.fn().mockRejectedValue(new Error('404')))
    const Placed = Object.assign(
      () => (
        <waitingScreenContext.Provider value={Titled}>
          <Screen />
        </waitingScreenContext.Provider>
      ),
      { load: Screen.load }
    )
    await open(Placed, 5)
    screen.getByText('title')
    screen.getByText('missing')
  })

  it('is asked for less and less often', async () => {
    jest.spyOn(networkState, 'fetch').mockResolvedValue(state(true))
    const fetchScript = jest.fn().mockRejectedValue(new Error('404'))
    await open(late(fetchScript), 600)
    expect(fetchScript.mock.calls.length).toBeLessThan(20)
  })

  it.each([
    ['while the browser is offline', false, {}],
    ['when it works unseen', true, { isUnseen: true }]
  ])('is waited for %s', async (_, isConnected, options) => {
    jest.spyOn(networkState, 'fetch').mockResolvedValue(state(isConnected))
    await open(late(jest.fn().mockRejectedValue(new Error('no answer')), Waiting, options), 20)
    screen.getByText('waiting')
  })
})

import { scriptUpdates } from '@platform/app/scriptUpdates'
import { networkState } from '@platform/network/networkState'
import { updateAppIfNeeded } from './SembrioApp'

const check = jest.spyOn(scriptUpdates, 'check')
const download = jest.spyOn(scriptUpdates, 'download').mockResolvedValue(undefined)
jest.spyOn(scriptUpdates, 'reload').mockResolvedValue()

beforeEach(() => jest.replaceProperty(scriptUpdates, 'isEnabled', true))
afterEach(() => jest.useRealTimers())

test.each<[string, () => void, boolean, boolean[]]>([
  ['no update', () => check.mockResolvedValue(false), true, []],
  ['new scripts', () => check.mockResolvedValue(true), false, [true]],
  ['a failed download', () => download.mockRejectedValueOnce(new Error()), true, [true, false]],
  ['no network state', () => jest.spyOn(networkState, 'fetch').mockRejectedValueOnce(new Error()), true, []]
])('the start after %s', async (_, prepare, canContinue, overlay) => {
  prepare()
  const seen: boolean[] = []
  expect(await updateAppIfNeeded(isUpdating => seen.push(isUpdating))).toBe(canContinue)
  expect(seen).toEqual(overlay)
})

test("a check that hangs doesn't block the app", async () => {
  jest.useFakeTimers()
  check.mockReturnValue(new Promise(() => {}))
  const start = updateAppIfNeeded(() => {})
  await jest.advanceTimersByTimeAsync(5000)
  expect(await start).toBe(true)
})

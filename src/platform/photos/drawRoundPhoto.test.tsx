import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Image } from 'react-native'
import { SvgXml } from 'react-native-svg'
import { DrawingBoard, drawRoundPhoto } from './drawRoundPhoto'
import type { RoundPhoto } from './RoundPhoto'

jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn(async () => 'AA==') }))
const { captureRef } = jest.requireMock<{ captureRef: jest.Mock }>('react-native-view-shot')

const photo = { uri: 'file:///me.jpg', size: 512 }

/** Wraps the promise in an object, or `act` would wait for it. */
async function startDrawing(drawing: RoundPhoto) {
  let drawn: Promise<string> | undefined
  await act(async () => {
    drawn = drawRoundPhoto(drawing)
    drawn.catch(() => undefined)
  })
  return { drawn }
}

test('takes a snapshot of the photo with its frame once the photo has loaded', async () => {
  render(<DrawingBoard />)
  const { drawn } = await startDrawing({ ...photo, overlaySvg: '<svg viewBox="0 0 1 1"/>' })
  screen.UNSAFE_getByType(SvgXml)
  expect(captureRef).not.toHaveBeenCalled()
  await act(async () => fireEvent(screen.UNSAFE_getByType(Image), 'load'))
  await expect(drawn).resolves.toMatch(/^file:.*\.jpg$/)
})

test('closing a screen cancels its drawing, and leaves the board below it usable', async () => {
  const below = render(<DrawingBoard />)
  const front = render(<DrawingBoard />)
  const { drawn } = await startDrawing(photo)
  front.unmount()
  await expect(drawn).rejects.toThrow()

  await startDrawing(photo)
  expect(below.UNSAFE_getAllByType(Image)).toHaveLength(1)
})

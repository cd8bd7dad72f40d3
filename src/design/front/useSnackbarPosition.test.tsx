import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { bottomElements } from './bottomElements'
import { useSnackbarPosition } from './useSnackbarPosition'

function Message({ id, isNotice }: { id: string; isNotice?: boolean }) {
  const { bottom, measure } = useSnackbarPosition({ isShown: true, usual: 28, isNotice, texts: [id] })
  return <View testID={id} onLayout={measure} style={{ bottom }} />
}

const measure = (id: string, height: number) =>
  fireEvent(screen.getByTestId(id), 'layout', { nativeEvent: { layout: { height } } })
const expectBottoms = (notice: number, message: number) => {
  expect(screen.getByTestId('notice')).toHaveStyle({ bottom: notice })
  expect(screen.getByTestId('message')).toHaveStyle({ bottom: message })
}

test('messages appear above each other and above the highest control, and otherwise in their usual place', () => {
  render(
    <>
      <Message id="notice" isNotice />
      <Message id="message" />
    </>
  )
  expectBottoms(28, 28)
  measure('notice', 50)
  expectBottoms(28, 28 + 50 + 8)
  measure('message', 40)
  expect(bottomElements.sizeOf('message')).toBe(50 + 8 + 40 + 8)

  const removals = [10, 100].map(reach => {
    let result = () => {}
    act(() => {
      result = bottomElements.add('control', reach)
    })
    return result
  })
  expectBottoms(108, 108 + 50 + 8)
  act(removals[1]!)
  expectBottoms(28, 86)

  // Even a control as high as the window doesn't push messages off the screen.
  act(() => void bottomElements.add('control', 5000))
  expect(screen.getByTestId('notice')).not.toHaveStyle({ bottom: 5008 })

  screen.unmount()
  expect([bottomElements.sizeOf('notice'), bottomElements.sizeOf('message')]).toEqual([0, 0])
})

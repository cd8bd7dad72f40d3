import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import type { MenuContent } from './MenuContent'
import { MenuProvider } from './MenuProvider'
import { placeMenu } from './placeMenu'
import { type MenuController, useMenu } from './useMenu'

let menu: MenuController
const Reader = () => {
  menu = useMenu()
  return null
}
const open = async (content: MenuContent) => {
  render(
    <MenuProvider>
      <Reader />
    </MenuProvider>
  )
  await act(async () => menu.show(content))
}

// Views have no layout in tests.
beforeEach(() => {
  jest
    .spyOn(View.prototype as unknown as { measureInWindow: View['measureInWindow'] }, 'measureInWindow')
    .mockImplementation(found => found(0, 0, 390, 844))
})

test('an entry runs its action and closes the menu, a disabled one does neither', async () => {
  const edit = jest.fn()
  const remove = jest.fn()
  await open({
    items: [
      { id: 'option-edit', title: 'Edit', onPress: edit },
      { id: 'option-delete', title: 'Delete', onPress: remove, disabled: true }
    ]
  })
  fireEvent.press(screen.getByText('Delete'))
  expect(menu.isVisible()).toBe(true)
  fireEvent.press(screen.getByText('Edit'))
  expect([edit.mock.calls.length, remove.mock.calls.length, menu.isVisible()]).toEqual([1, 0, false])
  expect(screen.queryByText('Edit')).toBeNull()
})

test('keeps a menu opened by an entry', async () => {
  await open({ items: [{ title: 'More', onPress: () => menu.show({ items: [{ title: 'Archive' }] }) }] })
  await act(async () => fireEvent.press(screen.getByText('More')))
  screen.getByText('Archive')
  expect(menu.isVisible()).toBe(true)
})

test('a press outside closes the menu, unless it is the second half of a double press', async () => {
  jest.useFakeTimers()
  await open({ items: [{ title: 'Edit' }] })
  const pressBeside = () => fireEvent.press(screen.UNSAFE_getByProps({ accessible: false, tabIndex: -1 }))
  jest.advanceTimersByTime(150)
  pressBeside()
  expect(menu.isVisible()).toBe(true)
  jest.advanceTimersByTime(1000)
  pressBeside()
  expect(menu.isVisible()).toBe(false)
  jest.useRealTimers()
})

test('opens where there is room, and stays on the screen', () => {
  const area = { width: 390, height: 844 }
  const button = { width: 40, height: 40 }
  expect(placeMenu(area, { ...button, x: 345, y: 60 })).toMatchObject({ top: 100, right: 16, maxHeight: 450 })
  expect(placeMenu(area, { ...button, x: 5, y: 780 })).toMatchObject({ bottom: 64, left: 16, maxHeight: 450 })
  expect(placeMenu(area, { ...button, x: 40, y: 400 }, 352)).toMatchObject({ top: 440, left: 40, maxHeight: 388 })
  const small = { width: 320, height: 568 }
  expect(placeMenu(small, { ...button, x: 275, y: 335 }, 352)).toMatchObject({ bottom: 16, right: 45, maxHeight: 450 })
})

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { closeModals, useModalQueue, useOpenModal } from './windows'

function Window({ name, waits = false }: { name: string; waits?: boolean }) {
  const [isWanted, setWanted] = useState(true)
  const isFirstInQueue = useModalQueue(isWanted && waits)
  const isShown = waits ? isFirstInQueue : isWanted
  useOpenModal(() => setWanted(false), isShown)
  return isShown ? <Text onPress={() => setWanted(false)}>{name}</Text> : null
}
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children)
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('windows that open by themselves wait for open ones and for each other', () => {
  render(
    <>
      <Window name="introduction" waits />
      <Window name="question" />
      <Window name="offer" waits />
    </>
  )
  pass(2000)
  expect(shown()).toEqual(['question'])
  fireEvent.press(screen.getByText('question'))
  expect(shown()).toEqual([])
  pass(600)
  expect(shown()).toEqual(['introduction'])
  pass(2000)
  fireEvent.press(screen.getByText('introduction'))
  pass(600)
  expect(shown()).toEqual(['offer'])
})

test('`closeModals` closes all windows', () => {
  render(
    <>
      <Window name="sheet" />
      <Window name="question" />
    </>
  )
  act(closeModals)
  expect(shown()).toEqual([])
})

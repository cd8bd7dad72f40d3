import '../signedIn'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Text } from 'react-native'
import { ColumnsLayout } from './ColumnsLayout'
import { EmptyStateCommonLayout } from './EmptyStateCommonLayout'
import { FieldLayout } from './FieldLayout'
import { mapChildsPerColumns } from './mapChildsPerColumns'
import { SelectionRowLayout } from './SelectionRowLayout'

test.each<[ComponentProps<typeof FieldLayout>, string | undefined, string | undefined]>([
  [{ infoText: 'Info' }, 'Info', undefined],
  [{ infoText: 'Info', error: 'Wrong', rightInfoText: '0/9' }, 'Wrong', '0/9'],
  [{ infoText: 'Info', error: 'Wrong', shouldShowError: false }, 'Wrong', undefined],
  [{ error: 'Wrong', shouldShowError: false, rightInfoText: '0/9' }, undefined, '0/9'],
  [{}, undefined, undefined]
])('a field with %j has %s and %s', (props, left, right) => {
  render(<FieldLayout {...props} errorFieldID="left" rightInfoFieldID="right" />)
  const textOf = (id: string) => screen.queryByTestId(`test-${id}`)?.props.children
  expect([textOf('left'), textOf('right')]).toEqual([left, right])
  const isAlert = !!props.error && props.shouldShowError !== false
  expect(screen.queryAllByRole('alert')).toHaveLength(isAlert ? 1 : 0)
})

test('columns skip children that render nothing', () => {
  const children = [1, 2, 3, 4, 5].map(number => <Text key={number}>{number}</Text>)
  const counts = (rendered: unknown, columns?: number) =>
    mapChildsPerColumns(rendered as never, columns).map(cells => cells.length)
  expect(counts(children)).toEqual([2, 2, 1])
  expect(counts([children[0], false, 'text', 7, null, children[1], children[2]], 3)).toEqual([3])
  expect(counts(undefined)).toEqual([0])

  render(<ColumnsLayout>{children.slice(0, 3)}</ColumnsLayout>)
  expect(screen.getByText('3').parent?.parent).toHaveStyle({ flex: 0.5 })
  screen.rerender(<ColumnsLayout>{false}</ColumnsLayout>)
  expect(screen.toJSON()).toHaveProperty('children', null)
})

test('a selection row has its title in its IDs, and a button only with a text', () => {
  const add = jest.fn()
  render(
    <SelectionRowLayout id="day" title="Every Monday morning" description="9:00" addTitle="Add" onAddPress={add} />
  )
  fireEvent.press(screen.getByTestId('test-add-day-cta-Every-Monday morning'))
  expect(add).toHaveBeenCalledTimes(1)
  screen.getByTestId('test-no-day-text-Every-Monday morning')
  const items = [{ title: 'Start date', description: '1 May' }, { title: 'End date' }]
  screen.rerender(<SelectionRowLayout id="day" items={items} addTitle="" onAddPress={add} />)
  expect(screen.getAllByTestId('test-day-title-Start-date')).toHaveLength(2)
  expect(screen.queryByRole('button')).toBeNull()
})

test('an empty card omits empty texts', () => {
  const press = jest.fn()
  render(<EmptyStateCommonLayout id="sms" title="Nothing" description="" ctaTitle="" onPress={press} />)
  expect(screen.queryByTestId('test-sms-description')).toBeNull()
  expect(screen.queryByRole('button')).toBeNull()
  screen.rerender(<EmptyStateCommonLayout id="sms" title="Nothing" ctaTitle="Older" onPress={press} />)
  fireEvent.press(screen.getByTestId('test-sms-cta'))
  expect(press).toHaveBeenCalled()
})

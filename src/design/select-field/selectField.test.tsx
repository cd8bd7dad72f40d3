import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { StyleSheet, Text, type TextStyle } from 'react-native'
import { SelectField } from '../packages/kelvaro/SelectField'
import * as listingCreation from '../packages/listing-creation/SelectField'
import type { TextFieldProps } from '../text-field/createTextField'
import type { ColorToken } from '../theme/tokenPaths'
import { Vimble } from '../theme/Vimble'
import type { SelectFieldHandle } from './createHandledSelectField'
import type { SelectFieldContentProps } from './createSelectFieldContent'
import { placeList } from './placeList'

const { color } = Vimble.create()
const { Content, IconArrow } = SelectField.InputLayout

describe('the text of the row', () => {
  it.each<[SelectFieldContentProps, TextFieldProps, string, ColorToken]>([
    [{}, {}, 'Select an option', 'text/active/secondary'],
    [{ value: '', placeholder: 'State' }, {}, 'State', 'text/active/secondary'],
    [{ value: 'Selangor', placeholder: 'State' }, {}, 'Selangor', 'text/active/primary'],
    [{ value: 'Selangor' }, { disabled: true }, 'Selangor', 'text/inactive/primary'],
    [{ value: 'Selangor' }, { disabled: true, error: true }, 'Selangor', 'text/error/primary']
  ])('%j in a field with %j', (content, field, text, expected) => {
    render(
      <SelectField {...field}>
        <Content {...content} />
      </SelectField>
    )
    expect(StyleSheet.flatten(screen.getByText(text).props.style as TextStyle).color).toBe(color(expected))
  })
})

describe('a floating list', () => {
  beforeEach(() => jest.clearAllMocks())
  const onDismiss = jest.fn()
  const onPress = jest.fn()
  const onPressExpanded = jest.fn()

  const Field = (props: { expanded?: boolean; disabled?: boolean }) => (
    <SelectField {...props} onDismiss={onDismiss} renderContent={<Text>Selangor</Text>}>
      <SelectField.InputLayout onPress={onPress} onPressExpanded={onPressExpanded}>
        <Content />
        <IconArrow testID="arrow" />
      </SelectField.InputLayout>
    </SelectField>
  )

  it('is opened and closed by the screen, and reports a press outside', () => {
    const { rerender } = render(<Field />)
    fireEvent.press(screen.getByRole('button', { expanded: false }))
    expect(onPressExpanded).toHaveBeenCalledTimes(1)
    expect(onPress).not.toHaveBeenCalled()
    expect(screen.queryByTestId('select-field-backdrop')).toBeNull()

    rerender(<Field expanded />)
    screen.getByRole('button', { expanded: true })
    expect(onDismiss).not.toHaveBeenCalled()
    fireEvent.press(screen.getByTestId('select-field-backdrop', { includeHiddenElements: true }))
    expect(onDismiss).toHaveBeenCalledTimes(1)
  })

  it('does not open from a disabled field', () => {
    render(<Field disabled />)
    fireEvent.press(screen.getByRole('button'))
    expect(onPressExpanded).not.toHaveBeenCalled()
  })

  it.each([
    ['below its field', 100, { top: 152, maxHeight: 632 }],
    ['above a field at the bottom of the screen', 700, { top: 16, height: 680, justifyContent: 'flex-end' }],
    ['below if neither side has much room', 60, { top: 112, maxHeight: 672 }],
    ['in the window when its field is below it', 1200, { top: 16, height: 768, justifyContent: 'flex-end' }],
    ['in the window when its field is above it', -300, { top: 16, maxHeight: 768 }]
  ])('is placed %s', (_, y, expected) => {
    expect(placeList({ x: 16, y, width: 358, height: 48 }, 800)).toEqual({
      position: 'absolute',
      left: 16,
      width: 358,
      pointerEvents: 'box-none',
      ...expected
    })
  })
})

describe('a list in a sheet', () => {
  const { SelectField } = listingCreation
  const { InputLayout } = SelectField
  const onDismiss = jest.fn()
  const field = createRef<SelectFieldHandle>()

  afterEach(() => jest.useRealTimers())
  beforeEach(() => {
    jest.useFakeTimers()
    jest.clearAllMocks()
    render(
      <SelectField
        ref={field}
        headerTitle="State"
        snapHeight={300}
        renderContent={<Text>Johor</Text>}
        onDismiss={onDismiss}
      >
        <InputLayout testID="row">
          <InputLayout.Content />
        </InputLayout>
      </SelectField>
    )
  })

  const isOpen = () => screen.getByTestId('row', { includeHiddenElements: true }).props.accessibilityState.expanded

  it('is opened and closed by the screen, without calling `onDismiss`', () => {
    // Callers use the methods as callbacks, detached from their object.
    const { open, close } = field.current!
    expect(isOpen()).toBe(false)
    act(open)
    expect(isOpen()).toBe(true)
    screen.getByText('Johor')
    act(close)
    expect(isOpen()).toBe(false)
    expect(onDismiss).not.toHaveBeenCalled()
  })

  it('is closed by the user, and can be opened again', () => {
    act(() => field.current?.open())
    fireEvent.press(screen.getByTestId('header-icon-id'))
    expect(isOpen()).toBe(false)
    expect(onDismiss).toHaveBeenCalledTimes(1)
    act(() => field.current?.open())
    expect(isOpen()).toBe(true)
  })
})

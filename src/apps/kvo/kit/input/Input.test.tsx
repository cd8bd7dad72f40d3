import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef, useState } from 'react'
import { Input, type InputHandle, type InputProps } from './Input'

/** Keeps only digits, like a screen for codes. */
function Code({ onChange, ...rest }: { onChange?: (text: string) => void } & Omit<InputProps, 'onChange'>) {
  const [code, setCode] = useState('')
  const change = (text: string) => {
    onChange?.(text)
    setCode(text.replace(/\D/g, ''))
  }
  return <Input label="Code" value={code} onChangeText={change} {...rest} />
}
const shown = () => screen.getByLabelText('Code').props.value

test('shows its `value`, or else the typed text', () => {
  render(<Code />)
  fireEvent.changeText(screen.getByLabelText('Code'), '1a')
  expect(shown()).toBe('1')
  fireEvent.changeText(screen.getByLabelText('Code'), '1b')
  expect(shown()).toBe('1')

  render(<Input label="Code" defaultValue="5" formatText={text => text.toUpperCase()} />)
  fireEvent.changeText(screen.getByLabelText('Code'), '5a')
  expect(shown()).toBe('5A')
})

test('its ref can set the text, with and without reporting it', () => {
  const ref = createRef<InputHandle>()
  const change = jest.fn()
  render(<Code ref={ref} onChange={change} />)
  act(() => ref.current?.setValue('77'))
  expect([shown(), ref.current?.value()]).toEqual(['77', '77'])
  expect(change).not.toHaveBeenCalled()

  act(() => ref.current?.onChangeText('88'))
  expect([shown(), ref.current?.value()]).toEqual(['88', '88'])
  expect(change).toHaveBeenCalledWith('88')
})

test('passes on the props for password managers and keyboards', () => {
  render(<Input label="Code" autoComplete="one-time-code" textContentType="oneTimeCode" inputMode="numeric" />)
  expect(screen.getByLabelText('Code').props).toMatchObject({
    autoComplete: 'one-time-code',
    textContentType: 'oneTimeCode',
    inputMode: 'numeric',
    autoCorrect: false
  })
})

test('shows its error, unless the parent does', () => {
  render(<Input label="Code" error="Too short" infoText="Six digits" />)
  screen.getByText('Too short')
  expect(screen.queryByText('Six digits')).toBeNull()
  screen.rerender(<Input label="Code" error="Too short" showError={false} infoText="Six digits" />)
  expect(screen.queryByText('Too short')).toBeNull()
  screen.getByText('Six digits')
})

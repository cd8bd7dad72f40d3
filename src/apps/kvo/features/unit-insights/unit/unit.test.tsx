import '../../../shell/signedIn'
import { initializeI18n } from '@core/translations/i18n'
import { act, render, renderHook, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { PriceDisplay } from '../page/PriceDisplay'
import { HdbAddress, NonHdbAddress } from './AddressLines'
import { useDebouncedFlag } from './useDebouncedFlag'

beforeAll(() => initializeI18n('en-SG'))

test('a flag shows once it has stood for the delay', () => {
  jest.useFakeTimers()
  const { result, rerender } = renderHook((flag: boolean) => useDebouncedFlag(flag), { initialProps: true })
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time))
  pass(1500)
  rerender(false)
  pass(3000)
  expect(result.current).toBe(false)
  rerender(true)
  pass(1999)
  expect(result.current).toBe(false)
  pass(1)
  expect(result.current).toBe(true)
  rerender(false)
  pass(1999)
  expect(result.current).toBe(true)
  pass(1)
  expect(result.current).toBe(false)
  jest.useRealTimers()
})

test('addresses are written as people write them', () => {
  render(
    <>
      <HdbAddress unitAddress="67" storey="05" />
      <NonHdbAddress unitAddress="123 TAMPINES STREET 62" />
      <NonHdbAddress unitAddress="8 Marina View" />
    </>
  )
  for (const line of ['Blk 67', 'Floor 05', '123 Tampines Street 62', '8 Marina View']) screen.getByText(line)
})

test('what the caller wants of a price wins over its highlight', () => {
  const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)
  render(
    <>
      <PriceDisplay layout="horizontal" highlightMainPrice mainPrice="S$ 1" />
      <PriceDisplay highlightMainPrice mainPrice="S$ 2" styles={{ mainPrice: { color: 'red' } }} />
      <PriceDisplay mainPrice="S$ 3" />
    </>
  )
  expect(styleOf('S$ 1').fontWeight).toBe('bold')
  expect(styleOf('S$ 1').color).not.toBe(styleOf('S$ 3').color)
  expect(styleOf('S$ 2')).toMatchObject({ color: 'red', fontWeight: 'bold' })
})

import { act, render, screen } from '@testing-library/react-native'
import { Animated, StyleSheet } from 'react-native'
import { Placeholder } from '../packages/shared-features/Placeholder'
import { Vimble } from '../theme/Vimble'
import type { PlaceholderProps } from './createPlaceholder'

const drawn = (props: PlaceholderProps) => {
  render(<Placeholder {...props} />)
  return StyleSheet.flatten(screen.getByTestId('vimble-placeholder').props.style)
}
const fill = Vimble.create().color('fill/inactive/tertiary')

it.each<[PlaceholderProps, object]>([
  [{ testID: '' }, { width: 'auto', height: 'auto', borderRadius: 100, backgroundColor: fill, opacity: 0.5 }],
  [
    { width: '50%', height: 24, borderRadius: 'small' },
    { width: '50%', height: 24, borderRadius: 8 }
  ],
  [{ style: { opacity: 0.9, backgroundColor: 'red' } }, { opacity: 0.9, backgroundColor: 'red' }]
])('with %j draws %j', (props, style) => expect(drawn(props)).toMatchObject(style))

it('pulses only while it glows', () => {
  jest.useFakeTimers()
  // The phone's driver does not run here.
  const { timing } = Animated
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, config) => timing(value, { ...config, useNativeDriver: false }))
  expect(drawn({ animation: 'none' })).not.toHaveProperty('opacity')
  screen.rerender(<Placeholder />)
  const opacity = () => StyleSheet.flatten(screen.getByTestId('vimble-placeholder').props.style).opacity
  for (const [time, expected] of [
    [1000, 0.2],
    [1000, 0.5],
    [1000, 0.2]
  ] as const) {
    act(() => jest.advanceTimersByTime(time))
    expect(opacity()).toBeCloseTo(expected, 1)
  }
  jest.useRealTimers()
})

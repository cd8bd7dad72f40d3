import { act, render, screen } from '@testing-library/react-native'
import { Animated, StyleSheet } from 'react-native'
import { Placeholder } from '../packages/shared-features/Placeholder'
import { Vimble } from '../theme/Vimble'
import type { PlaceholderProps } from './createPlaceholder'
import { SkeletonLoader } from './SkeletonLoader'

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
])('with %j has the style %j', (props, style) => expect(drawn(props)).toMatchObject(style))

describe('the pulse', () => {
  beforeEach(() => {
    jest.useFakeTimers()
    // The native driver doesn't run in tests.
    const { timing } = Animated
    jest
      .spyOn(Animated, 'timing')
      .mockImplementation((value, config) => timing(value, { ...config, useNativeDriver: false }))
  })
  afterEach(() => {
    jest.useRealTimers()
    jest.restoreAllMocks()
  })

  const opacityOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style).opacity
  const expectPulse = (testID: string, far: number) => {
    for (const expected of [far, 0.5, far]) {
      act(() => jest.advanceTimersByTime(1000))
      expect(opacityOf(testID)).toBeCloseTo(expected, 1)
    }
  }

  it('of a placeholder runs only with the "glow" animation', () => {
    expect(drawn({ animation: 'none' })).not.toHaveProperty('opacity')
    screen.rerender(<Placeholder />)
    expectPulse('vimble-placeholder', 0.2)
  })

  it('of a skeleton runs as long as it is shown', () => {
    render(<SkeletonLoader id="card" width="60%" height={14} style={{ borderRadius: 8 }} />)
    expect(screen.getByTestId('test-card')).toHaveStyle({ width: '60%', height: 14, borderRadius: 8 })
    expectPulse('test-card', 1)
  })
})

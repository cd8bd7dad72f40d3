import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import * as kelvaro from '../packages/kelvaro/BottomShelf'
import { VimbleCompactModal } from '../packages/kelvaro/VimbleCompactModal'
import * as listingCreation from '../packages/listing-creation/BottomShelf'

describe('the bottom shelf', () => {
  it.each([
    [
      'Kelvaro',
      kelvaro,
      undefined,
      ['test-bottom-shelf', 'test-bottom-shelf-left-button', 'test-bottom-shelf-right-button']
    ],
    ['Kelvaro', kelvaro, 'save', ['test-save', 'test-save-secondary-button', 'test-save-primary-button']],
    [
      'listing creation',
      listingCreation,
      undefined,
      ['test-bottom-shelf', 'test-bottom-shelf-button', 'bottom-shelf-right-button']
    ],
    [
      'listing creation',
      listingCreation,
      'save',
      ['test-save', 'test-save-secondary-button', 'test-save-primary-button']
    ]
  ])('has the test IDs of %s', (_, { BottomShelf }, id, expected) => {
    render(<BottomShelf id={id} primaryLabel="Save" secondaryLabel="Cancel" />)
    for (const testID of expected) screen.getByTestId(testID)
  })

  it('has a second button only if there is a label for it', () => {
    const onPressPrimary = jest.fn()
    render(<kelvaro.BottomShelf primaryLabel="Save" secondaryLabel="" onPressPrimary={onPressPrimary} />)
    fireEvent.press(screen.getByRole('button'))
    expect(onPressPrimary).toHaveBeenCalledTimes(1)
  })
})

it('the modal reports every attempt to close it, and stays until its screen closes it', () => {
  jest.useFakeTimers()
  const [onClose, onBackdropPress] = [jest.fn(), jest.fn()]
  const draw = (isVisible: boolean) => (
    <VimbleCompactModal
      isVisible={isVisible}
      headline="Leave?"
      dataAutomationId="leave"
      onClose={onClose}
      onBackdropPress={onBackdropPress}
    >
      <Text>Not saved</Text>
    </VimbleCompactModal>
  )
  const wait = () => act(() => jest.advanceTimersByTime(1000))
  render(draw(false))
  expect(screen.queryByText('Leave?')).toBeNull()
  screen.rerender(draw(true))
  wait()
  screen.getByTestId('test-leave')

  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  fireEvent(screen.UNSAFE_getByProps({ accessibilityViewIsModal: true }), 'accessibilityEscape')
  expect(onClose).toHaveBeenCalledTimes(2)
  fireEvent.press(screen.UNSAFE_getAllByProps({ accessible: false, tabIndex: -1 })[0]!)
  expect(onBackdropPress).toHaveBeenCalledTimes(1)
  wait()
  screen.getByText('Not saved')

  screen.rerender(draw(false))
  wait()
  expect(screen.queryByText('Not saved')).toBeNull()
  jest.useRealTimers()
})

it('blocks its buttons at first, in case it was opened by a double tap', () => {
  jest.useFakeTimers()
  render(
    <VimbleCompactModal isVisible headline="Ready to post?">
      <VimbleCompactModal.Footer primaryLabel="Post" />
    </VimbleCompactModal>
  )
  const isGuarded = () => screen.queryByTestId('touch-cover', { includeHiddenElements: true }) !== null
  expect(isGuarded()).toBe(true)
  act(() => jest.advanceTimersByTime(500))
  expect(isGuarded()).toBe(false)
  jest.useRealTimers()
})

import '../signedIn'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { NumericStepper } from './NumericStepper'

test.each([
  [{ value: 0 }, [1]],
  [{ value: 10 }, [9]],
  [{ value: 1, min: 2 }, [2]],
  [{ value: 5 }, [4, 6]],
  [{ value: 5, disabled: true }, []]
])('with %p the buttons report %p', async (props, reported) => {
  const change = jest.fn()
  render(<NumericStepper id="rooms" subTitle="Unseen" onValueChange={change} {...props} />)
  await act(async () => {})
  fireEvent.press(screen.getByTestId('test-rooms-minus'))
  fireEvent.press(screen.getByTestId('test-rooms-plus'))
  expect(change.mock.calls.flat()).toEqual(reported)
  expect(screen.queryByText('Unseen')).toBeNull()
})

import { fireEvent, render } from '@testing-library/react-native'
import { setStringAsync } from 'expo-clipboard'
import { Copier } from '../packages/core/Copier'

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }))

it('copies the ID on every press', () => {
  const { getByText } = render(<Copier title="Ray ID" id="8f2c1a9be7d0-SIN" />)
  fireEvent.press(getByText('Ray ID'))
  fireEvent.press(getByText('8f2c1a9be7d0-SIN'))
  expect(jest.mocked(setStringAsync).mock.calls).toEqual([['8f2c1a9be7d0-SIN'], ['8f2c1a9be7d0-SIN']])
})

import './signedIn'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { AccordionView } from './AccordionView'
import { getLabelColor } from './getLabelColor'
import { loadIcons } from './icons/IconDorvelle'
import { Label } from './Label'
import { RatingStarView } from './RatingStarView'
import { Text } from './text/Text'

jest.useFakeTimers()
beforeAll(loadIcons)

test.each([
  [null, 'eeeee'],
  [-1.5, 'eeeee'],
  [2.5, 'ffpee'],
  [4.29, 'ffffe'],
  [4.3, 'ffffp'],
  [4.79, 'ffffp'],
  [4.795, 'fffff'],
  [4.8, 'fffff'],
  [7, 'fffff']
])('a rating of %p has the stars %s', (rating, kinds) => {
  render(<RatingStarView rating={rating} />)
  const stars = screen.getAllByTestId(/^test-rating-star-default-/)
  expect(stars.map(({ props }) => props.testID.split('-').at(-1)[0]).join('')).toBe(kinds)
})

test('a rounded label shows one letter, but is named by the whole text', () => {
  const press = jest.fn()
  render(<Label text="Ready" type="secondary" bg="grey" isRounded isSelected onPress={press} />)
  screen.getByText('r')
  fireEvent.press(screen.getByRole('button', { name: 'Ready' }))
  expect(press).toHaveBeenCalled()
  screen.getByTestId('test-label-r')
  screen.rerender(<Label text="Ready" type="secondary" bg="grey" />)
  screen.getByTestId('test-label-Ready')
  expect([getLabelColor('secondary', 'grey'), getLabelColor('primary', 'grey')]).toEqual([
    { labelColor: 'lightNeutral' },
    { labelColor: 'neutral' }
  ])
})

test('an accordion opens by press and by prop', () => {
  const press = jest.fn()
  const createExample = (isExpanded: boolean) => (
    <AccordionView id="faq" title="Why?" isExpanded={isExpanded} onPress={press}>
      <Text>Because</Text>
    </AccordionView>
  )
  render(createExample(false))
  const isOpen = () => screen.queryByText('Because') !== null
  expect(isOpen()).toBe(false)
  fireEvent.press(screen.getByText('Why?'))
  expect([isOpen(), press.mock.calls.length]).toEqual([true, 1])
  screen.rerender(createExample(true))
  expect(isOpen()).toBe(true)
  screen.rerender(createExample(false))
  expect(isOpen()).toBe(false)
})

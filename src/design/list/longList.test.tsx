import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { LongList } from './LongList'

const numbers = Array.from({ length: 5000 }, (_, index) => index)

it('renders only rows in and near the view, or the text for an empty list', () => {
  const draw = (data: number[]) => (
    <LongList
      data={data}
      renderItem={({ item }) => <Text>Listing {item}</Text>}
      ListEmptyComponent={<Text>No listings</Text>}
    />
  )
  render(draw(numbers))
  screen.getByText('Listing 0')
  expect(screen.getAllByText(/^Listing/).length).toBeLessThan(40)
  screen.rerender(draw([]))
  screen.getByText('No listings')
})

it('tolerates rows without an item, which the library renders while a list shrinks', () => {
  const names: string[] = ['Amber', undefined as never, 'Cedar']
  render(<LongList data={names} renderItem={({ item }) => <Text>{item.toUpperCase()}</Text>} />)
  screen.getByText('CEDAR')
})

import { render, screen } from '@testing-library/react-native'
import { useLayoutEffect } from 'react'
import { Text } from 'react-native'
import { BelowFold } from './BelowFold'

test('content below the fold is rendered after the rest, and then stays', () => {
  const drawn: string[] = []
  const Part = ({ name }: { name: string }) => {
    useLayoutEffect(() => void drawn.push(name), [name])
    return <Text>{name}</Text>
  }
  const page = (last: string) => (
    <>
      <BelowFold>
        <Part name={last} />
      </BelowFold>
      <Part name="in view" />
    </>
  )
  render(page('below'))
  expect(drawn).toEqual(['in view', 'below'])
  screen.rerender(page('changed'))
  screen.getByText('changed')
})

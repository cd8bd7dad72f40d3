/*
 * Checks when `MediaCard` shows its media and which content `BottomView` shows with its children.
 * Each test renders once and then rerenders with other props, so the later expectations also cover
 * the change from one state to the next.
 */
import '../signedIn'
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { BottomView } from '../sheet/BottomView'
import { MediaCard } from './MediaCard'

it('a card shows a video or an image only with a source', () => {
  render(<MediaCard type="video" title="Spotlight" />)
  expect(screen.queryByTestId('test-media-card-video')).toBeNull()
  // A missing source hides the media but not the texts.
  screen.getByText('Spotlight')
  screen.rerender(<MediaCard type="image" title="Spotlight" source="https://a.test/1.png" />)
  screen.getByTestId('test-media-card-image')
})

it('a footer shows its collapsed or expanded content, and always its children', () => {
  const short = () => <Text>Short</Text>
  const open = () => <Text>Opened</Text>
  const createExample = (isExpanded: boolean, renderExpanded?: typeof open) => (
    <BottomView isExpandedFooter={isExpanded} renderCollapsedContent={short} renderExpandedContent={renderExpanded}>
      <Text>Buy</Text>
    </BottomView>
  )
  render(createExample(false, open))
  expect(screen.root).toHaveTextContent('ShortBuy')
  screen.rerender(createExample(true, open))
  expect(screen.root).toHaveTextContent('OpenedBuy')
  // Expanded without a renderer for that state: the children are still expected.
  screen.rerender(createExample(true))
  expect(screen.root).toHaveTextContent('Buy')
})

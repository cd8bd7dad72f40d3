import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { Accordion, AccordionGroup } from '../packages/listing-creation/Accordion'
import type { ColorToken } from '../theme/tokenPaths'
import { Vimble } from '../theme/Vimble'
import type { AccordionGroupProps } from './AccordionGroup'
import type { AccordionProps } from './createAccordion'

const { color } = Vimble.create()
const { Header, Panel } = Accordion

const item = (title: string, props: AccordionProps = {}, onPress?: () => void) => (
  <Accordion key={title} {...props}>
    <Header onPress={onPress}>
      <Header.Title>{title}</Header.Title>
    </Header>
    <Panel>
      <Panel.Body>{`About ${title}`}</Panel.Body>
    </Panel>
  </Accordion>
)

describe('an item', () => {
  const styleOf = (text: string) => StyleSheet.flatten<TextStyle>(screen.getByText(text).props.style)

  it('is opened and closed by the screen', () => {
    const onPress = jest.fn()
    const { rerender } = render(item('price', {}, onPress))
    expect(screen.queryByText('About price')).toBeNull()
    fireEvent.press(screen.getByRole('button', { expanded: false }))
    expect(onPress).toHaveBeenCalledTimes(1)
    expect(screen.queryByText('About price')).toBeNull()
    rerender(item('price', { expanded: true }, onPress))
    screen.getByRole('button', { expanded: true })
    screen.getByText('About price')
  })

  it.each<[AccordionProps, ColorToken, ColorToken, number]>([
    [{}, 'text/active/primary', 'text/active/secondary', 0],
    [{ disabled: true }, 'text/inactive/primary', 'text/inactive/primary', 1]
  ])('with %j', (props, title, body, ignored) => {
    const onPress = jest.fn()
    render(item('price', { ...props, expanded: true }, onPress))
    expect(styleOf('price').color).toBe(color(title))
    expect(styleOf('About price').color).toBe(color(body))
    fireEvent.press(screen.getByText('price'))
    expect(onPress).toHaveBeenCalledTimes(1 - ignored)
  })
})

describe('a group', () => {
  const onChange = jest.fn()
  const replaced = jest.fn()
  beforeEach(() => onChange.mockClear())

  const Group = (props: AccordionGroupProps) => (
    <AccordionGroup onChange={onChange} {...props}>
      {null}
      {item('price', { value: 'a', expanded: true }, replaced)}
      {item('size', { value: 'b' })}
      {item('tenure')}
    </AccordionGroup>
  )
  const press = (title: string) => fireEvent.press(screen.getByText(title))
  const open = () => ['price', 'size', 'tenure'].filter(title => screen.queryByText(`About ${title}`))

  it.each<[AccordionGroupProps, [press: string, reported: string[], open: string[]][]]>([
    [
      {},
      [
        ['price', ['a'], ['price']],
        ['tenure', ['accordion-2'], ['tenure']],
        ['tenure', [], []]
      ]
    ],
    [
      { behavior: 'multiple', defaultOpenItems: ['b'] },
      [
        ['price', ['b', 'a'], ['price', 'size']],
        ['size', ['a'], ['price']]
      ]
    ]
  ])('with %j opens, closes and reports', (props, presses) => {
    render(<Group {...props} />)
    expect(open()).toEqual(props.defaultOpenItems ? ['size'] : [])
    for (const [title, reported, expected] of presses) {
      press(title)
      expect(onChange).toHaveBeenLastCalledWith(reported)
      expect(open()).toEqual(expected)
    }
    expect(onChange).toHaveBeenCalledTimes(presses.length)
    expect(replaced).not.toHaveBeenCalled()
  })

  it('ignores headers that aren’t direct children of an item', () => {
    render(
      <AccordionGroup onChange={onChange}>
        <Accordion>
          <View>
            <Header>
              <Header.Title>price</Header.Title>
            </Header>
          </View>
        </Accordion>
        loose text
      </AccordionGroup>
    )
    press('price')
    expect(onChange).not.toHaveBeenCalled()
  })
})

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native'
import type { ReactTestRendererJSON } from 'react-test-renderer'
import { ArrowLeftOutline } from '../icons/ArrowLeftOutline'
import * as core from '../packages/core/Button'
import * as insights from '../packages/insights/Button'
import * as kelvaro from '../packages/kelvaro/Button'
import * as listingCreation from '../packages/listing-creation/Button'
import type { ColorToken } from '../theme/tokenPaths'
import { Vimble } from '../theme/Vimble'

const { color } = Vimble.create()
const styleOf = (view: { props: Record<string, unknown> }) =>
  StyleSheet.flatten(view.props.style as ViewStyle & TextStyle)
const button = () => screen.getByRole('button')

interface Look {
  fill?: ColorToken
  border?: ColorToken
  width?: number
  text?: ColorToken
  raised?: boolean
}

function expectLook({ fill, border, width = 1, text, raised = false }: Look) {
  const style = styleOf(button())
  expect(style.backgroundColor).toBe(color(fill))
  expect(style.borderWidth).toBe(width)
  if (width > 0) expect(style.borderColor).toBe(color(border))
  expect('boxShadow' in style).toBe(raised)
  if (text) expect(styleOf(screen.getByText('Save')).color).toBe(color(text))
}

describe('the look of a button with a type and an appearance', () => {
  const { Button } = core

  it.each<[Parameters<typeof Button>[0], Look]>([
    [
      {},
      { fill: 'fill/active/primary', border: 'border/active/quaternary', text: 'text/static/primary', raised: true }
    ],
    [{ disabled: true }, { fill: 'fill/inactive/primary', width: 0, text: 'text/inactive/tertiary' }],
    [{ type: 'secondary' }, { border: 'border/active/tertiary', text: 'text/active/primary' }],
    [
      { type: 'secondary', disabled: true },
      { border: 'border/inactive/primary', text: 'text/inactive/tertiary' }
    ],
    [
      { type: 'secondary', appearance: 'destructive' },
      { border: 'border/error/tertiary', text: 'text/error/primary' }
    ],
    [{ type: 'tertiary' }, { width: 0, text: 'text/active/primary' }],
    [
      { appearance: 'light', disabled: true },
      { fill: 'fill/static/primary', width: 0, text: 'text/inactive/tertiary' }
    ],
    [
      { type: 'secondary', appearance: 'dark' },
      { fill: 'fill/transparency/secondary', border: 'border/static/secondary', text: 'text/active/primary' }
    ]
  ])('%j', (props, look) => {
    render(
      <Button {...props}>
        <Button.Text>Save</Button.Text>
      </Button>
    )
    expectLook(look)
  })

  it('has no styles for unknown types, appearances and sizes', () => {
    const unknown = { type: 'ghost', appearance: 'neon', size: 'huge' } as object
    render(
      <Button {...unknown}>
        <Button.Text>Save</Button.Text>
      </Button>
    )
    expect(styleOf(button())).not.toHaveProperty('height')
    expect(styleOf(screen.getByText('Save')).fontSize).toBe(12)
  })

  it('shows hovering rather than pressing, and has no shadow while pressed', () => {
    render(<Button appearance="dark" />)
    const overlay = () => {
      const { children } = screen.toJSON() as ReactTestRendererJSON
      return styleOf(children?.at(-1) as ReactTestRendererJSON).backgroundColor
    }
    fireEvent(button(), 'pressIn')
    expect(overlay()).toBe(color('fill/transparency/primaryWhite'))
    expect(styleOf(button())).not.toHaveProperty('boxShadow')
    fireEvent(button(), 'hoverIn')
    expect(overlay()).toBe(color('fill/transparency/secondaryWhite'))
  })

  it.each([
    ['large', 48, 16, 24],
    ['medium', 40, 14, 20],
    ['small', 32, 12, 16]
  ] as const)('%s: %i high, its text %i and its icon %i', (size, height, fontSize, icon) => {
    render(
      <Button size={size} small>
        <Button.Icon testID="glyph">
          <ArrowLeftOutline />
        </Button.Icon>
        <Button.Text>Save</Button.Text>
      </Button>
    )
    expect(styleOf(button())).toMatchObject({ height, minWidth: 48 })
    expect(styleOf(screen.getByText('Save')).fontSize).toBe(fontSize)
    expect(screen.getByTestId('glyph').props).toMatchObject({ width: icon, height: icon })
  })
})

describe('the look of a button with one type', () => {
  const { Button } = listingCreation

  it.each<[Parameters<typeof Button>[0], Look]>([
    [
      {},
      { fill: 'fill/active/primary', border: 'border/active/quaternary', text: 'text/static/primary', raised: true }
    ],
    [
      { type: 'tertiary' },
      { fill: 'fill/active/secondary', border: 'border/neutral/secondary', text: 'text/active/primary', raised: true }
    ],
    [
      { type: 'dark', disabled: true },
      { fill: 'fill/inactive/primary', border: 'border/active/secondary', text: 'text/inactive/primary' }
    ],
    [
      { type: 'secondary', disabled: true },
      { border: 'border/active/secondary', text: 'text/inactive/primary' }
    ],
    [{ type: 'link' }, { width: 0, text: 'text/active/primary' }],
    [
      { type: 'link', loading: true },
      { fill: 'fill/hover/secondaryBlack', width: 0 }
    ]
  ])('%j', (props, look) => {
    render(
      <Button {...props}>
        <Button.Text>Save</Button.Text>
      </Button>
    )
    expectLook(look)
  })

  it('counts its border as part of the padding', () => {
    render(<Button />)
    expect(styleOf(button())).toMatchObject({ minHeight: 48, paddingVertical: 11, paddingHorizontal: 15 })
    render(<Button small />)
    expect(styleOf(button())).toMatchObject({ minHeight: 40, paddingVertical: 7 })
  })
})

describe('the look of a round button', () => {
  const neutral: Look = { fill: 'fill/neutral/secondary', border: 'border/active/primary' }

  it.each<[string, typeof core.RoundButton, { disabled?: boolean }, Look]>([
    ['core', core.RoundButton, {}, { fill: 'fill/active/primary', border: 'border/active/quaternary', raised: true }],
    ['insights', insights.RoundButton, {}, { border: 'border/active/tertiary' }],
    ['listing creation', listingCreation.RoundButton, {}, neutral],
    [
      'listing creation',
      listingCreation.RoundButton,
      { disabled: true },
      { ...neutral, border: 'border/active/secondary' }
    ],
    ['Kelvaro', kelvaro.RoundButton, {}, { ...neutral, raised: true }],
    ['Kelvaro, disabled', kelvaro.RoundButton, { disabled: true }, { fill: 'fill/inactive/primary', width: 0 }]
  ])('%s', (_, RoundButton, props, look) => {
    render(
      <RoundButton {...props}>
        <ArrowLeftOutline />
      </RoundButton>
    )
    expectLook(look)
    expect(styleOf(button())).toMatchObject({ width: 48, height: 48 })
  })
})

describe('a loading button', () => {
  const icon = <ArrowLeftOutline />
  const label = <Text>Save</Text>

  it.each<[string, typeof core.IconButton, ReactElement, boolean]>([
    ['core Button', core.Button, label, false],
    ['core RoundButton', core.RoundButton, icon, false],
    ['insights ButtonTertiary', insights.ButtonTertiary, label, false],
    ['listing-creation Button', listingCreation.Button, label, false],
    ['listing-creation RoundButton', listingCreation.RoundButton, icon, false],
    ['listing-creation IconButton', listingCreation.IconButton, icon, true],
    ['Kelvaro Button', kelvaro.Button, label, false],
    ['Kelvaro IconButton', kelvaro.IconButton, icon, false]
  ])('ignores presses, unless it is a bare icon: %s', (_, Component, children, takesPresses) => {
    const onPress = jest.fn()
    // Press like a screen reader, which `pointerEvents` doesn't stop.
    const activate = () => act(() => button().props.onClick({}))

    const { rerender } = render(<Component onPress={onPress}>{children}</Component>)
    activate()
    expect(onPress).toHaveBeenCalledTimes(1)

    rerender(
      <Component loading onPress={onPress}>
        {children}
      </Component>
    )
    activate()
    expect(onPress).toHaveBeenCalledTimes(takesPresses ? 2 : 1)
    if (!takesPresses) expect(button()).toBeBusy()
  })

  it('shows a spinner instead of its content, unless it is disabled', () => {
    const { rerender } = render(<core.Button loading>{label}</core.Button>)
    screen.getByTestId('button-spinner')
    expect(button()).toHaveAccessibleName('Loading')
    expect(screen.queryByText('Save')).toBeNull()

    rerender(
      <core.Button loading disabled>
        {label}
      </core.Button>
    )
    screen.getByText('Save')
    expect(screen.queryByTestId('button-spinner')).toBeNull()
  })
})

it.each([
  ['listing-creation', listingCreation.Button, 'vimble-button'],
  ['Kelvaro', kelvaro.Button, undefined]
])('the default test ID of a %s button', (_, Button, testID) => {
  render(<Button />)
  expect(button().props.testID).toBe(testID)
})

describe('an error is thrown for', () => {
  it('a label in another package’s button', () => {
    const label = <kelvaro.Button.Text>Save</kelvaro.Button.Text>
    render(<kelvaro.Button>{label}</kelvaro.Button>)
    expect(() => render(<core.Button>{label}</core.Button>)).toThrow("Component must be wrapped within Vimble's Button")
  })

  it.each([core, insights, kelvaro, listingCreation])('text instead of an icon', ({ IconButton }) => {
    const text = 'Save' as unknown as ReactElement
    expect(() => render(<IconButton>{text}</IconButton>)).toThrow('children must be an Svg')
  })
})

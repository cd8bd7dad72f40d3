/*
 * Checks which icons take their colour from a `fill` prop, and that a box changes size without
 * scaling its drawing. The first test finds the icons by file name, renders each in red and looks
 * for shapes without a fill of their own. The second renders chosen icons and images and compares
 * the props of the root element.
 */
import { readdirSync } from 'node:fs'
import { render, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import type { ReactTestRendererJSON } from 'react-test-renderer'
import { FullStar } from '../images/FullStar'
import { RankSilver } from '../images/RankSilver'
import { Call } from './Call'
import { Cancel } from './Cancel'
import { IconNotificationAlert } from './IconNotificationAlert'
import { ThumbsUp } from './ThumbsUp'

type Drawing = ComponentType<{ fill?: string }>

const shapesIn = (node: ReactTestRendererJSON | string): ReactTestRendererJSON[] => {
  // Shapes in definitions, clips and masks aren't painted themselves, so their fills don't count.
  if (typeof node === 'string' || /Defs|ClipPath|Mask/.test(node.type)) return []
  return /Path|Circle|Rect/.test(node.type) ? [node] : (node.children ?? []).flatMap(shapesIn)
}

/** Whether any shape takes its colour from the `fill` prop. */
function isTinted(Icon: Drawing) {
  render(<Icon fill="red" />)
  // A shape whose `propList` lacks `fill` inherits the colour of the root.
  return shapesIn(screen.toJSON() as ReactTestRendererJSON).some(({ props }) => !props.propList?.includes('fill'))
}

test('only these icons of the kit take their colour from a screen', () => {
  // Only `.tsx` files match, so re-exports and glyphs in `.ts` files aren't checked.
  const names = readdirSync(__dirname)
    .filter(name => /^(?!create|IconDorvelle|EllipseGradient\.|.*\.(test|examples))\w+\.tsx$/.test(name))
    .map(name => name.replace('.tsx', ''))
  // Each file must export a component under its own file name, or there is nothing to render.
  const tinted = names.filter(name => isTinted(require(`./${name}`)[name]))
  // Order counts here: the names follow the directory listing.
  expect(tinted).toEqual([
    'Call',
    'Cancel',
    'ChainSvg',
    'Email',
    'Filter',
    'IconLeadHot',
    'IconLeadNew',
    'IconLeadOld',
    'IconLeadSeller',
    'IconLeadWarm',
    'IconNotificationAlert',
    'IconPerson',
    'IconPlayCircle',
    'SvgCarousalControlLeft',
    'SvgCarousalControlRight',
    'WhatsAppOutlined'
  ])
})

// The row with `fill: undefined` checks that an explicit undefined still gives the default colour.
test.each([
  ['Cancel', Cancel, {}, { bbWidth: 24, bbHeight: 24, fill: '#0D1011' }],
  ['Cancel in blue', Cancel, { fill: 'blue' }, { fill: 'blue' }],
  ['Call', Call, {}, { bbWidth: 25, bbHeight: 24, fill: 'none' }],
  ['IconNotificationAlert', IconNotificationAlert, { fill: undefined }, { bbWidth: 16, fill: '#000' }],
  ['ThumbsUp, which ignores its props', ThumbsUp, { width: 48 }, { bbWidth: 24 }],
  ['FullStar in a larger box', FullStar, { size: 30 }, { bbWidth: 30, bbHeight: 30 }],
  ['RankSilver in a narrower box', RankSilver, { width: 48 }, { bbWidth: 48, bbHeight: 72 }]
])('%s has its box and is not scaled', (_, Icon, props, root) => {
  const Any = Icon as ComponentType<object>
  render(<Any {...props} />)
  const renderedProps = (screen.toJSON() as ReactTestRendererJSON).props
  expect(renderedProps).toMatchObject(root)
  // A `viewBox` would set this and make the drawing scale with its box.
  expect(renderedProps.vbWidth).toBeUndefined()
})

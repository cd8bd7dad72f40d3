import type { ComponentType, ReactNode } from 'react'
import type { packages } from '../packages/table'

export type PackageName = keyof typeof packages

/** An element, or a component for examples that need state. */
export type Example = ReactNode | ComponentType

export interface Examples {
  family: string
  packages: PackageName[]
  render: (name: PackageName) => Record<string, Example>
}

/**
 * Declares the examples of one component family, in a file next to it (`Badge.examples.tsx`):
 *
 *     import * as core from '../packages/core/Badge'
 *     import * as kelvaro from '../packages/kelvaro/Badge'
 *
 *     export default examples('Badge', { core, kelvaro }, ({ Badge }) => ({
 *       Colours: <Badge color="red"><Badge.Text>New</Badge.Text></Badge>,
 *       'With a state': () => { const [on, setOn] = useState(false); return ... }
 *     }))
 *
 * The catalogue finds the file by its name and shows the family in every package and theme.
 */
export function examples<Parts>(
  family: string,
  parts: Partial<Record<PackageName, Parts>>,
  render: (parts: Parts) => Record<string, Example>
): Examples {
  const names = Object.keys(parts) as PackageName[]
  return { family, packages: names, render: name => render(parts[name] as Parts) }
}

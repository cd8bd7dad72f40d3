import { type Atom, useAtomValue } from 'jotai'
import type { PropsWithChildren } from 'react'

interface ShownProps {
  when: Atom<boolean>
}

/** Draws its children while the draft needs them. */
export const Shown = ({ when, children }: PropsWithChildren<ShownProps>) => (useAtomValue(when) ? children : null)

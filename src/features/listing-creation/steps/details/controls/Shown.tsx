import { type Atom, useAtomValue } from 'jotai'
import type { PropsWithChildren } from 'react'

interface ShownProps {
  when: Atom<boolean>
}

/** Renders its children only while `when` is true. */
export const Shown = ({ when, children }: PropsWithChildren<ShownProps>) => (useAtomValue(when) ? children : null)

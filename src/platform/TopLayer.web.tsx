import type { PropsWithChildren } from 'react'
import { createPortal } from 'react-dom'

/** Above the modals of react-native-web, which are also appended to the body. */
const place = { position: 'fixed', inset: 0, zIndex: 10_000 } as const

export const TopLayer = ({ children }: PropsWithChildren) =>
  createPortal(<div style={place}>{children}</div>, document.body)

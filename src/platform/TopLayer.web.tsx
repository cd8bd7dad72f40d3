import type { PropsWithChildren } from 'react'
import { createPortal } from 'react-dom'

/** Above the windows of react-native-web, which lie beside the page, too. */
const place = { position: 'fixed', inset: 0, zIndex: 10_000 } as const

export const TopLayer = ({ children }: PropsWithChildren) =>
  createPortal(<div style={place}>{children}</div>, document.body)

import type { PropsWithChildren } from 'react'
import { createPortal } from 'react-dom'

/** Keeps this layer above the modals of react-native-web, which are also appended to the body. */
const layerStyle = { position: 'fixed', inset: 0, zIndex: 10_000 } as const

export const TopLayer = ({ children }: PropsWithChildren) =>
  createPortal(<div style={layerStyle}>{children}</div>, document.body)

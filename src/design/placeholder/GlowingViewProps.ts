import type { ViewProps } from 'react-native'

export interface GlowingViewProps extends ViewProps {
  isGlowing: boolean
  /** The opacity to which it fades from the half, and back. */
  to?: 0.2 | 1
}

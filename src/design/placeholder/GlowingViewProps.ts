import type { ViewProps } from 'react-native'

export interface GlowingViewProps extends ViewProps {
  isGlowing: boolean
  /** The view fades between an opacity of 0.5 and this value. */
  to?: 0.2 | 1
}

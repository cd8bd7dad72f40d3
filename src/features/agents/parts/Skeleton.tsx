import { Surface } from '@vimble/packages/agent-profile'
import type { StyleProp, ViewStyle } from 'react-native'

interface SkeletonProps {
  height: number
  width: number
  style?: StyleProp<ViewStyle>
}

export const Skeleton = ({ height, width, style }: SkeletonProps) => (
  <Surface backgroundColor="fill/inactive/primary" borderRadius="small" style={[{ height, width }, style]} />
)

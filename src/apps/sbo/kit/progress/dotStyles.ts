import type { ViewStyle } from 'react-native'

export interface DotsProps {
  size: number
  color: string
}

/** Duration of one animation cycle, in ms. */
export const roundTime = 500

/** The keyframe (0 to 3) at which each dot is bright. */
export const peaks = [1, 2, 3]
export const glow = (peak: number): number[] => [0, 1, 2, 3].map(moment => (moment === peak ? 1 : 0.2))

export const row: ViewStyle = { flexDirection: 'row' }
export const dotStyle = (size: number, color: string): ViewStyle => ({
  width: size,
  height: size,
  margin: size / 3,
  borderRadius: size / 2,
  backgroundColor: color
})

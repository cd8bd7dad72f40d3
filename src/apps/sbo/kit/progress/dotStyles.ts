import type { ViewStyle } from 'react-native'

export interface DotsProps {
  size: number
  color: string
}

/** How long the bright dot takes from left to right, in milliseconds. */
export const roundTime = 500

/** At which of the round's four moments each dot is bright. */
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

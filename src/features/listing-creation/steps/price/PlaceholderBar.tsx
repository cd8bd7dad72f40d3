import { Surface } from '@vimble/packages/listing-creation'
import type { DimensionValue } from 'react-native'

/** Takes the place of a missing figure. */
export const PlaceholderBar = ({ width }: { width: DimensionValue }) => (
  <Surface backgroundColor="fill/neutral/primary" borderRadius="small" style={{ width, height: 16 }} />
)

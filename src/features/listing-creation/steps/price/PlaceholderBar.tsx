import { Surface } from '@vimble/packages/listing-creation'
import type { DimensionValue } from 'react-native'

/** Skeleton for a line of text. */
export const PlaceholderBar = ({ width }: { width: DimensionValue }) => (
  <Surface backgroundColor="fill/neutral/primary" borderRadius="small" style={{ width, height: 16 }} />
)

import type { StyleProp, ViewStyle } from 'react-native'
import { Illustration } from './Illustration'

/** Illustration for a search without results. */
export const NoResults = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Illustration
    width={320}
    height={200}
    style={style}
    layers={[
      ['fill/inactive/primary', 'M36 168c-26-34-6-80 34-88 10-38 56-60 94-44 36-26 90-10 100 30 38 10 50 66 26 102z'],
      [
        'border/active/primary',
        'M26 166h268a2 2 0 0 1 2 2v0a2 2 0 0 1 -2 2h-268a2 2 0 0 1 -2 -2v0a2 2 0 0 1 2 -2zM50 166v-26a10 10 0 0 1 20 0v26zM252 166v-32a11 11 0 0 1 22 0v32z'
      ],
      ['icon/active/primary', 'M190 124l9-9 40 40a6.4 6.4 0 0 1-9 9z'],
      ['fill/active/primary', 'M150 32a54 54 0 1 0 0 108 54 54 0 1 0 0-108z'],
      ['fill/neutral/secondary', 'M150 41a45 45 0 1 0 0 90 45 45 0 1 0 0-90z'],
      [
        'border/neutral/primary',
        'M121 88a4 4 0 0 1-1-6l27-23a5 5 0 0 1 6 0l27 23a4 4 0 0 1-5 6l-25-21-25 21a4 4 0 0 1-4 0zM130 88l20-17 20 17v22h-14v-14h-12v14h-14z'
      ]
    ]}
  />
)

import { useWindowDimensions } from 'react-native'

/** How wide a slide is. Beside a phone there is room for more than a card needs. */
export const usePageWidth = () => Math.min(useWindowDimensions().width - 32, 480)

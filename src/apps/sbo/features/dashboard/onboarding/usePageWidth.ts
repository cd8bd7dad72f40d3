import { useWindowDimensions } from 'react-native'

/** Returns the width of a slide, limited for tablets and browsers. */
export const usePageWidth = () => Math.min(useWindowDimensions().width - 32, 480)

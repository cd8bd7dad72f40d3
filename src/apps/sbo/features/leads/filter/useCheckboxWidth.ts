import { useWindowDimensions } from 'react-native'

/** The room for a group of check boxes. */
export const useCheckboxWidth = () => useWindowDimensions().width - 48

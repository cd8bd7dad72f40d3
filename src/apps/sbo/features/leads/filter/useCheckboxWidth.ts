import { useWindowDimensions } from 'react-native'

/** Returns the width available for a group of checkboxes. */
export const useCheckboxWidth = () => useWindowDimensions().width - 48

import type { ViewStyle } from 'react-native'

export const cardShadow: ViewStyle = { boxShadow: '0 2px 4px rgba(40, 44, 46, 0.08)' }

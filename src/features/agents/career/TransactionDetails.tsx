import type { Ref } from 'react'
import type { View } from 'react-native'

export function TransactionDetails(_: { ref?: Ref<View> }) {
  return null
}

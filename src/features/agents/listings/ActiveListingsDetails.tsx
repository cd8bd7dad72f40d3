import type { ViewProps } from 'react-native'

export function ActiveListingsDetails(_: Pick<ViewProps, 'onLayout'>) {
  return null
}

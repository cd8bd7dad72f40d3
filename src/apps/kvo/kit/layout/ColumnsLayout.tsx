import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useTheme } from '../theme'
import { mapChildsPerColumns } from './mapChildsPerColumns'

interface ColumnsLayoutProps {
  containerStyle?: StyleProp<ViewStyle>
  numColumns?: number
  /** Makes each cell only as wide as its content. */
  noFlex?: boolean
  children?: ReactNode
}

export function ColumnsLayout({ containerStyle, numColumns = 2, noFlex = false, children }: ColumnsLayoutProps) {
  const { columnsLayout } = useTheme()
  const rows = mapChildsPerColumns(children, numColumns).filter(row => row.length > 0)
  return (
    <View style={[columnsLayout.container, containerStyle]}>
      {rows.map(row => (
        <View key={`row-${row[0]?.key}`} style={columnsLayout.rowContainer}>
          {row.map(child => (
            <View key={child.key} style={[columnsLayout.cell, !noFlex && { flex: 1 / numColumns }]}>
              {child}
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}

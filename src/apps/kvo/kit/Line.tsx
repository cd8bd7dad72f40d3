import { injectViewId } from '@platform/react/injectViewId'
import { memo, useMemo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useTheme } from './theme'
import { Colors } from './theme/Colors'

export const LineTypes = { Solid: 'solid', Dotted: 'dotted', Dashed: 'dashed' } as const
export type LineTypes = (typeof LineTypes)[keyof typeof LineTypes]

interface LineProps {
  id?: string
  /** Thickness of the line, or diameter of the dots in a dotted line. */
  height?: number
  /** Length of a dot or dash including its gap, in percent of the line. */
  size?: number
  color?: string
  type?: LineTypes
  style?: StyleProp<ViewStyle>
}

function LineBase({ id, height = 1, size = 3, color = Colors.concrete, type = LineTypes.Solid, style }: LineProps) {
  const { lineStyle } = useTheme()
  const count = type === LineTypes.Solid ? 1 : Math.ceil(100 / size)
  const segment = useMemo<ViewStyle>(() => {
    const width = { solid: '100%', dotted: height, dashed: count * 0.2 } as const
    return {
      backgroundColor: color,
      height,
      width: width[type],
      borderRadius: type === LineTypes.Dotted ? height / 2 : 0
    }
  }, [count, color, height, type])
  return (
    <View {...injectViewId(id && `${id}-container`)} style={[lineStyle.container, style]}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the segments are identical
        <View key={`${index}_line`} style={[lineStyle[type], segment]} />
      ))}
    </View>
  )
}

export const Line = Object.assign(memo(LineBase), { types: LineTypes })

import type { Ref } from 'react'
import { StyleSheet, type View, type ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { selectedProps } from '../foundation/selectedProps'
import { DefaultSurfaceForeground } from '../surface/DefaultSurfaceForeground'
import type { PressableSurfaceProps } from '../surface/SurfaceProps'
import type { ColorToken } from '../theme/tokenPaths'
import type { DayRange } from './days'
import { getDateStyle } from './getDateStyle'

export interface DateCellProps extends Omit<PressableSurfaceProps, 'children' | 'style'> {
  ref?: Ref<View>
  children?: string
  selected?: boolean
  range?: DayRange
  /** Marks today, or the current month or year. */
  isCurrent?: boolean
  /** Whether the day belongs to a neighbouring month. */
  isOutside?: boolean
  style?: ViewStyle
}

function textColor({ selected, disabled, isOutside }: DateCellProps): ColorToken {
  if (selected) return 'text/static/primary'
  if (disabled) return 'text/inactive/primary'
  return isOutside ? 'text/active/secondary' : 'text/active/primary'
}

export type DateCell = ReturnType<typeof createDateCell>

/** Creates the cell of a day, month or year. */
export function createDateCell({ useVimble, Surface, Text }: Foundation) {
  return function DateCell(props: DateCellProps) {
    const { children, selected = false, range, isCurrent = false, isOutside, style, ...rest } = props
    return (
      <Surface.Pressable
        {...rest}
        {...selectedProps(selected)}
        foregroundColor={DefaultSurfaceForeground}
        style={[styles.cell, getDateStyle(useVimble(), selected, range), style, rest.disabled && styles.disabled]}
      >
        <Text typography={isCurrent || selected ? 'label/s' : 'body/xs'} underline={isCurrent} color={textColor(props)}>
          {children}
        </Text>
      </Surface.Pressable>
    )
  }
}

const styles = StyleSheet.create({
  cell: { height: 40, marginBottom: 8, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.5 }
})

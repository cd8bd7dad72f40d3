import type { ViewStyle } from 'react-native'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import type { DayRange } from './days'

/** Background of a selected date. A range looks like one band with round ends. */
export const getDateStyle = themedStyle(
  ({ color, borderRadius, calendarBorderRadius }: Vimble, selected: boolean, range?: DayRange): ViewStyle => {
    if (!selected) return range === 'in-range' ? { backgroundColor: color('fill/active/secondary') } : {}

    const radius = borderRadius(calendarBorderRadius())
    const left = { borderTopLeftRadius: radius, borderBottomLeftRadius: radius }
    const right = { borderTopRightRadius: radius, borderBottomRightRadius: radius }
    const corners = range === 'range-start' ? left : range === 'range-end' ? right : { borderRadius: radius }
    return { backgroundColor: color('fill/active/primary'), ...corners }
  }
)

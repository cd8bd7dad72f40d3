import { formatDate } from '@core/dates/formatDate'
import { hasMouse } from '@platform/device/hasMouse'
import { ChevronDownSmallOutline } from '@vimble/icons/ChevronDownSmallOutline'
import { Divider, Surface } from '@vimble/packages/listing-overview'
import { Button } from '@vimble/packages/listing-overview/Button'
import { useAtom } from 'jotai'
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { type PerformanceReportFilters, TimeframeCode } from '../data/filters'
import { performanceReportFiltersAtom } from '../state/listAtoms'
import { type FormatMessage, useLocalize } from '../texts/useLocalize'
import { CustomDateRangeModal } from './CustomDateRangeModal'
import { FilterOptionModal } from './FilterOptionModal'
import { type FilterGroup, filterGroups } from './filterGroups'

const formatPeriod = (...days: (string | undefined)[]) => days.map(day => formatDate(day, 'D MMM YYYY')).join(' – ')

/** Returns the label of the selected option, or the filter's title if everything is selected. */
function labelOf({ field, title, options }: FilterGroup, filters: PerformanceReportFilters, format: FormatMessage) {
  const value = filters[field]
  if (value === TimeframeCode.Custom) return formatPeriod(filters.customStartDate, filters.customEndDate)
  const label = options.find(([option]) => option === value)?.[1]
  return format({ id: value === 'ALL' || !label ? title : label })
}

/** Buttons for filtering and sorting the listings. */
export function FilterBar() {
  const { formatMessage } = useLocalize()
  const [filters, setFilters] = useAtom(performanceReportFiltersAtom)
  const [{ field, title, options }, setGroup] = useState(filterGroups[0]!)
  const [isOpen, setOpen] = useState(false)
  const [isCalendarOpen, setCalendarOpen] = useState(false)
  const opensCalendar = useRef(false)

  function choose(value: string) {
    if (value === TimeframeCode.Custom) opensCalendar.current = true
    else if (value !== filters[field]) setFilters({ ...filters, [field]: value })
  }

  return (
    <Surface backgroundColor="fill/neutral/secondary">
      <ScrollView horizontal showsHorizontalScrollIndicator={hasMouse()} contentContainerStyle={styles.row}>
        {filterGroups.map(group => {
          const label = labelOf(group, filters, formatMessage)
          const name = formatMessage({ id: group.title })
          return (
            <Button
              key={group.field}
              small
              type="secondary"
              aria-label={label === name ? name : `${name}: ${label}`}
              testID={`performance-filter-${group.field}`}
              onPress={() => {
                setGroup(group)
                setOpen(true)
              }}
            >
              <Button.Text>{label}</Button.Text>
              <Button.Icon>
                <ChevronDownSmallOutline width={24} />
              </Button.Icon>
            </Button>
          )
        })}
      </ScrollView>
      <Divider />
      <FilterOptionModal
        isVisible={isOpen}
        title={formatMessage({ id: title })}
        options={options.map(([value, id]) => ({ value, label: formatMessage({ id }) }))}
        currentValue={filters[field]}
        onClose={() => setOpen(false)}
        onSelect={choose}
        onHidden={() => {
          if (opensCalendar.current) setCalendarOpen(true)
          opensCalendar.current = false
        }}
      />
      <CustomDateRangeModal
        isVisible={isCalendarOpen}
        startDate={filters.customStartDate}
        endDate={filters.customEndDate}
        onClose={() => setCalendarOpen(false)}
        onApply={(customStartDate, customEndDate) =>
          setFilters({ ...filters, timeframe: TimeframeCode.Custom, customStartDate, customEndDate })
        }
      />
    </Surface>
  )
}

const styles = StyleSheet.create({ row: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 } })

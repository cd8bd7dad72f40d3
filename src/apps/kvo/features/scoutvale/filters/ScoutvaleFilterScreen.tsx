import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { injectViewId } from '@platform/react/injectViewId'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { useStore } from '../../../stores/StoreProvider'
import {
  type FilterDefinition,
  type FilterValue,
  SCOUTVALE_FILTER_CONFIG,
  shouldShowFilter
} from '../model/filterConfig'
import { getActiveFilterCount } from '../model/filterValues'
import { getDisplayValue } from '../model/getDisplayValue'
import { toScreenValues } from '../model/screenValues'
import { FilterAccordion } from './FilterAccordion'
import { UniversalFilterRenderer } from './UniversalFilterRenderer'

interface ScoutvaleFilterScreenProps {
  /** Name of the selected place. */
  location: string
  onShowProspects: (params: object) => void
  onReset: () => void
  onSearchFocus: () => void
}

/** Returns the text of the selected chip, or else a summary of the value. */
const summaryOf = (filter: FilterDefinition, value: FilterValue = '') =>
  (value && filter.options?.find(option => option.value === value)?.label) || getDisplayValue(filter, value)

/** Screen to filter the homes whose owners may sell. The store keeps the values. */
export const ScoutvaleFilterScreen = observer(
  ({ location, onShowProspects, onReset, onSearchFocus }: ScoutvaleFilterScreenProps) => {
    const { scoutvaleStore } = useStore()
    const { formatMessage } = useLocalize()
    const { spacing } = useVimble()
    const { bottom } = useSafeAreaInsets()
    const [expanded, setExpanded] = useState(['property_type', 'location', 'ssd_status', 'mop_status'])
    const [isChecked, setChecked] = useState(false)

    const count = getActiveFilterCount(scoutvaleStore.filters)
    const values = { ...toScreenValues(scoutvaleStore.filters), location }
    const shown = SCOUTVALE_FILTER_CONFIG.filter(filter => shouldShowFilter(filter, values))
    const wrong = shown
      .filter(({ id, validation }) => validation && !validation.pattern.test(`${values[id as keyof typeof values]}`))
      .map(({ id }) => id)

    const toggle = (id: string) =>
      setExpanded(expanded.includes(id) ? expanded.filter(other => other !== id) : [...expanded, id])
    const show = () => {
      setChecked(wrong.length > 0)
      if (wrong.length === 0) return onShowProspects({})
      setExpanded([...new Set([...expanded, ...wrong])])
    }
    const reset = () => {
      setChecked(false)
      onReset()
    }
    return (
      <Surface {...injectViewId('scoutvale-filters')} backgroundColor="fill/neutral/secondary" style={styles.page}>
        <KeyboardScrollView style={styles.page} keyboardShouldPersistTaps="handled">
          {shown.map(filter => {
            const { id } = filter
            const value = values[id as keyof typeof values]
            const isExpanded = expanded.includes(id)
            return (
              <FilterAccordion
                key={id}
                title={formatMessage({ id: `scoutvale.filters.${id}` as TextId })}
                rightText={isExpanded ? undefined : summaryOf(filter, value)}
                isExpanded={isExpanded}
                onToggle={() => toggle(id)}
                hasError={isChecked && wrong.includes(id)}
              >
                <UniversalFilterRenderer
                  config={filter}
                  value={value}
                  onValueChange={changed => scoutvaleStore.setFilter(id, changed)}
                  allValues={values}
                  onSearchFocus={onSearchFocus}
                />
              </FilterAccordion>
            )
          })}
        </KeyboardScrollView>
        <Surface
          onLayout={useFooterLayout()}
          borderColor="border/active/secondary"
          borderTopWidth={1}
          style={{ padding: spacing('x4'), paddingBottom: bottom || spacing('x4'), gap: spacing('x2') }}
        >
          {isChecked && wrong.length > 0 && (
            <Text role="alert" typography="body/xs" color="text/error/primary">
              {formatMessage({ id: 'scoutvale.filters.invalid' })}
            </Text>
          )}
          <View style={[styles.buttons, { gap: spacing('x2') }]}>
            <Button {...injectViewId('scoutvale-reset')} type="secondary" disabled={count === 0} onPress={reset}>
              <Button.Text>
                {count > 0
                  ? formatMessage({ id: 'scoutvale.filters.reset_count' }, { count })
                  : formatMessage({ id: 'scoutvale.filters.reset' })}
              </Button.Text>
            </Button>
            <Button {...injectViewId('scoutvale-show')} style={styles.show} onPress={show}>
              <Button.Text>{formatMessage({ id: 'scoutvale.filters.show' })}</Button.Text>
            </Button>
          </View>
        </Surface>
      </Surface>
    )
  }
)

const styles = StyleSheet.create({ page: { flex: 1 }, buttons: { flexDirection: 'row' }, show: { flex: 1 } })

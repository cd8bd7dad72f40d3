import { formatNumber } from '@core/numbers/formatNumber'
import { injectViewId } from '@platform/react/injectViewId'
import { ChevronDownSmallOutline } from '@vimble/icons/ChevronDownSmallOutline'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import { SortOption } from '../ScoutvaleStore'
import { OptionsModal } from './OptionsModal'

const optionOf: Partial<Record<string, SortOption>> = {
  estimatedGainsPercent: SortOption.HighestGains,
  ssdMopDate: SortOption.NewestEligibleProspects
}

/** Shows the number of prospects and their order. */
export const ResultsHeader = observer(() => {
  const { scoutvaleStore } = useStore()
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const [isOpen, setOpen] = useState(false)
  const { totalCount, selectedSort } = scoutvaleStore
  const option = optionOf[selectedSort] ?? SortOption.HighestValuation
  const options = Object.values(SortOption).map(code => ({
    code,
    text: formatMessage({ id: `scoutvale.results.sort.${code}` })
  }))

  const sort = (next: SortOption) => {
    setOpen(false)
    if (next === option) return
    scoutvaleStore.setSortOption(next)
    void scoutvaleStore.loadInitialPropertyResults()
  }
  const count = totalCount === 1 ? 'scoutvale.results.count_singular' : 'scoutvale.results.count_plural'
  return (
    <Surface
      borderColor="border/active/secondary"
      borderBottomWidth={1}
      style={[styles.row, { paddingHorizontal: spacing('x4'), paddingVertical: spacing('x2'), gap: spacing('x3') }]}
    >
      <Text {...injectViewId('scoutvale-results-count')} typography="label/s" style={styles.count}>
        {totalCount > 0 ? formatMessage({ id: count }, { count: formatNumber(totalCount) }) : ''}
      </Text>
      <Button
        {...injectViewId('scoutvale-results-sort')}
        type="secondary"
        small
        aria-label={`${formatMessage({ id: 'scoutvale.results.sort' })}: ${formatMessage({ id: `scoutvale.results.sort.${option}` })}`}
        onPress={() => setOpen(true)}
      >
        <Button.Text>{formatMessage({ id: `scoutvale.results.sort.${option}` })}</Button.Text>
        <Button.Icon>
          <ChevronDownSmallOutline />
        </Button.Icon>
      </Button>
      <OptionsModal
        title={formatMessage({ id: 'scoutvale.results.sort' })}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        options={options}
        value={option}
        onChange={sort}
      />
    </Surface>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { flexShrink: 1 }
})

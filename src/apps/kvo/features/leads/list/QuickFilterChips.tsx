import { hasMouse } from '@platform/device/hasMouse'
import { injectViewId } from '@platform/react/injectViewId'
import { useVimble } from '@vimble/packages/kelvaro'
import { Chip } from '@vimble/packages/kelvaro/Chip'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet } from 'react-native'
import { EntitlementProductKey, LdmFeatureKey } from '../../../base/constants/entitlements'
import {
  FilterCategory,
  LeadIntentFilter,
  LeadQualityFilter,
  LeadRoleFilter,
  LeadStatusFilter
} from '../../../base/constants/leads'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { useEntitlement } from '../../../kit/entitlement/useEntitlement'
import { useStore } from '../../../stores/StoreProvider'
import { setQuickFilterState } from '../model/filterHelpers'
import { FilterChip } from './FilterChip'

interface QuickFilter {
  key: FilterCategory
  value: string
  text: TextId
  isAvailable?: boolean
}

/** Chips for the most common filters, next to the chip that opens the page with all filters. */
export const QuickFilterChips = observer(() => {
  const { leads } = useStore()
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { hasEntitlement } = useEntitlement()
  const { LeadManagement } = EntitlementProductKey
  const { LeadQuality, Role, LeadIntent, Status } = FilterCategory
  const filters: QuickFilter[] = [
    {
      key: LeadQuality,
      value: LeadQualityFilter.Hot,
      text: 'lead.filter.quality.hot',
      isAvailable: hasEntitlement(LeadManagement, LdmFeatureKey.LeadQuality)
    },
    {
      key: Role,
      value: LeadRoleFilter.Agent,
      text: 'lead.filter.role.agent',
      isAvailable: hasEntitlement(LeadManagement, LdmFeatureKey.LeadEnquirerType)
    },
    {
      key: LeadIntent,
      value: LeadIntentFilter.Seller,
      text: 'lead.filter.intent.seller',
      isAvailable: leads.hasSellerLeads
    },
    { key: Status, value: LeadStatusFilter.Unread, text: 'lead.filter.status.unread', isAvailable: true }
  ]
  const toggle = (key: FilterCategory, value: string, isActive: boolean) => {
    const others = key === Status ? [] : leads.filters[key].filter(each => each !== value)
    void leads.setQuickFilters(key, isActive ? others : [...others, value])
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={hasMouse()}
      style={styles.bar}
      contentContainerStyle={{ gap: spacing('x2'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x2') }}
    >
      <FilterChip />
      {filters.map(({ key, value, text, isAvailable }) => {
        const isActive = setQuickFilterState({ key, value, filters: leads.filters })
        // Keep active filters visible, so that the agent can turn them off.
        if (!isAvailable && !isActive) return null
        return (
          <Chip
            key={text}
            {...injectViewId(text)}
            active={isActive}
            disabled={leads.isEmptyData}
            onPress={() => toggle(key, value, isActive)}
          >
            <Chip.Text>{formatMessage({ id: text })}</Chip.Text>
          </Chip>
        )
      })}
    </ScrollView>
  )
})

const styles = StyleSheet.create({ bar: { flexGrow: 0 } })

import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { useVimble } from '@vimble/packages/kelvaro'
import { Chip } from '@vimble/packages/kelvaro/Chip'
import { observer } from 'mobx-react-lite'
import { LEAD_FILTER } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { Filter } from '../../../kit/icons/Filter'
import { useStore } from '../../../stores/StoreProvider'

/** Chip that opens the page with all lead filters, and shows how many of them are active. */
export const FilterChip = observer(() => {
  const { isEmptyData, totalFilterCount: count } = useStore().leads
  const { color } = useVimble()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const label =
    count > 0
      ? formatMessage({ id: localeSingularOrMultiple('lead.quick.filters', count) }, { count })
      : formatMessage({ id: 'lead.quick.filter' })
  const onFilterPressed = () => navigation.navigate(LEAD_FILTER)
  return (
    <Chip {...injectViewId('filter-button')} active={count > 0} disabled={isEmptyData} onPress={onFilterPressed}>
      <Filter width={16} height={16} fill={color(count > 0 ? 'icon/active/tertiary' : 'icon/active/secondary')} />
      <Chip.Text>{label}</Chip.Text>
    </Chip>
  )
})

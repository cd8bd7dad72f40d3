import { injectViewId } from '@platform/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { useStore } from '../../../stores/StoreProvider'

/** How many leads a search has found. */
export const ListHeader = observer(() => {
  const { count } = useStore().leads.searchOptions
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <Text
      {...injectViewId('lead-search-result')}
      role="status"
      typography="body/xs"
      style={{ paddingHorizontal: spacing('x4'), paddingVertical: spacing('x1') }}
    >
      {formatMessage({ id: localeSingularOrMultiple('lead.search.result', count) }, { count })}
    </Text>
  )
})

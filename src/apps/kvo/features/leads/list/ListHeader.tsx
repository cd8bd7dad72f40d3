import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { useStore } from '../../../stores/StoreProvider'

/** Shows how many leads the search has found. */
export const ListHeader = observer(() => {
  const { appliedFilter, data, hasLoadFailed, searchOptions } = useStore().leads
  const { count } = searchOptions
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  // Until the response arrives, `count` belongs to the previous list.
  const isCountKnown = !appliedFilter && (data.length > 0 || !hasLoadFailed)
  return (
    <Text
      {...injectViewId('lead-search-result')}
      role="status"
      typography="body/xs"
      style={{ paddingHorizontal: spacing('x4'), paddingVertical: spacing('x1') }}
    >
      {isCountKnown ? formatMessage({ id: localeSingularOrMultiple('lead.search.result', count) }, { count }) : ' '}
    </Text>
  )
})

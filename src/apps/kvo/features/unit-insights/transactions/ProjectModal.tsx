import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { useStore } from '../../../stores/StoreProvider'
import { FilterSection } from './FilterSection'

interface ProjectModalProps {
  onClose: () => void
  onProjectSelect?: (name: string) => void
}

export const ProjectModal = observer(({ onClose, onProjectSelect }: ProjectModalProps) => {
  const { formatMessage } = useLocalize()
  const { unitInsightsData: store } = useStore()
  const { filters, similarProjectNames } = store
  const handleSelect = (projectName: string) => {
    store.setFilters({ ...store.filters, projectName })
    onProjectSelect?.(projectName)
    onClose()
  }
  return (
    <BottomModalView
      isVisible
      scrollable={false}
      title={formatMessage({ id: 'unit_insights.projectDetails.similarTransactions.filter.projects' })}
      onClosePress={onClose}
      onDismiss={onClose}
    >
      <FilterSection
        scrollable
        options={similarProjectNames}
        select={filters.projectName ?? similarProjectNames[0]}
        onPassValue={handleSelect}
      />
    </BottomModalView>
  )
})

import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { SelectionRowLayout } from '../../../kit/layout/SelectionRowLayout'
import { useStore } from '../../../stores/StoreProvider'
import { formatDay } from './formatDay'
import { SectionLayout } from './SectionLayout'

interface PartialDurationProps {
  onAddPress: () => void
  endDuration?: Date
  /** Text to show instead of the formatted end date. */
  description?: string
}

/** Lets the agent select the last day on which a listing is reposted. */
export const PartialDuration = observer(({ onAddPress, endDuration, description }: PartialDurationProps) => {
  const { appState } = useStore()
  const { formatMessage } = useLocalize()
  return (
    <SectionLayout
      id="auto-repost-select-time-schedules-section"
      title={formatMessage({ id: 'auto_repost.select_end_date' })}
    >
      <SelectionRowLayout
        id="end-date"
        title={formatMessage({ id: 'end_date' })}
        description={description ?? formatDay(endDuration, appState.locale)}
        addTitle={formatMessage({ id: 'auto_repost.change_date' })}
        onAddPress={onAddPress}
        isLast
      />
    </SectionLayout>
  )
})

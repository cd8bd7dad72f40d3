import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { BottomShelf } from '@vimble/packages/kelvaro/BottomShelf'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { CREATE_LABELS, LEADS_MANAGE_LABELS } from '../../../base/constants/screenNames'
import { useGlobalAlertVimble } from '../../../base/contexts/useGlobalAlertVimble'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useStore } from '../../../stores/StoreProvider'
import { failureAlert } from './failureAlert'
import { LabelsPage } from './LabelsPage'
import { NoLabels } from './NoLabels'
import { SelectLabels } from './SelectLabels'
import { useLabels } from './useLabels'

const idsOf = (labels: readonly LeadLabel[] = []) => labels.map(({ labelId }) => labelId)

/** Screen on which the agent adds labels to the open lead, or removes them. */
export const LeadsAddLabelsScreen = observer(() => {
  const { auth, leadsDetailService } = useStore()
  const leadLabels = useLabels()
  const { labels, fetchLeadLabels, setLeadLabels } = leadLabels
  const { formatMessage } = useLocalize()
  const alert = useGlobalAlertVimble()
  const navigation = useNavigation<ScreenNavigation>()
  // Keep the initial lead, because `leadsDetailService.data` changes if another lead is opened on top of this screen.
  const [lead] = useState(leadsDetailService.data)
  const [savedIds, setSavedIds] = useState(() => idsOf(lead?.labels))
  /** Labels that the agent has ticked (true) or unticked (false) on this screen, by label ID. */
  const [changes, setChanges] = useState<Record<string, boolean>>({})
  const [isSaving, setSaving] = useState(false)

  // Reload the lead's labels: they may have been set elsewhere since the lead was opened.
  const request = useRef<ReturnType<typeof fetchLeadLabels>>(undefined)
  useEffect(() => {
    if (!lead) return
    request.current = fetchLeadLabels(lead.leadId)
    void request.current.then(found => found && setSavedIds(idsOf(found)))
  }, [lead, fetchLeadLabels])

  const withChanges = (ids: readonly string[]) => {
    const added = Object.keys(changes).filter(id => !ids.includes(id))
    return [...ids, ...added].filter(id => changes[id] ?? true)
  }
  const toggle = (labelId: string, wasTicked: boolean) => setChanges({ ...changes, [labelId]: !wasTicked })

  const save = async () => {
    if (!lead) return
    setSaving(true)
    const { signInCount } = auth
    const found = await request.current
    if (signInCount !== auth.signInCount) return
    const selectedIds = withChanges(found ? idsOf(found) : savedIds)
    // If the list of all labels has loaded, leave out selected labels that have been deleted meanwhile.
    const { fetchInfo, labels: all } = leadLabels
    const hasLoadedLabels = fetchInfo.loaded && !fetchInfo.error
    const existing = hasLoadedLabels ? selectedIds.filter(id => idsOf(all).includes(id)) : selectedIds
    const isSaved = await setLeadLabels(lead.leadId, existing)
    setSaving(false)
    if (isSaved) {
      // Don't go back if the agent has already left this screen, because that would close another screen.
      if (navigation.isFocused()) navigation.goBack()
    } else alert.show(failureAlert(formatMessage, isSaved, 'lead.labels.not_saved'))
  }
  const hasLabels = labels.length > 0
  return (
    <LabelsPage
      id="add-labels"
      title={formatMessage({ id: 'lead.labels.choose' })}
      footer={
        <BottomShelf
          id="add-labels"
          primaryLabel={formatMessage({ id: hasLabels ? 'common.save' : 'lead.labels.create' })}
          isPrimaryLoading={isSaving}
          onPressPrimary={() => (hasLabels ? void save() : navigation.navigate(CREATE_LABELS))}
        />
      }
    >
      {hasLabels ? (
        // Don't accept changes during a save, because they wouldn't be saved before the screen closes.
        <SelectLabels labels={labels} selectedLabels={withChanges(savedIds)} isDisabled={isSaving} onChange={toggle} />
      ) : (
        <NoLabels />
      )}
      {hasLabels && (
        <Button
          {...injectViewId('add-labels-manage')}
          type="secondary"
          small
          onPress={() => navigation.navigate(LEADS_MANAGE_LABELS)}
        >
          <Button.Text>{formatMessage({ id: 'lead.menu.labels' })}</Button.Text>
        </Button>
      )}
    </LabelsPage>
  )
})

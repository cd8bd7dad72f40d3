import { injectViewId } from '@platform/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { BottomShelf } from '@vimble/packages/kelvaro/BottomShelf'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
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

/** The agent chooses the labels of the open lead. */
export const LeadsAddLabelsScreen = observer(() => {
  const { leadsDetailService } = useStore()
  const { labels, setLeadLabels } = useLabels()
  const { formatMessage } = useLocalize()
  const alert = useGlobalAlertVimble()
  const navigation = useNavigation<ScreenNavigation>()
  // Another lead may be opened over this page.
  const [lead] = useState(leadsDetailService.data)
  const [chosen, setChosen] = useState(() => lead?.labels?.map(({ labelId }) => labelId) ?? [])
  const [isSaving, setSaving] = useState(false)

  const toggle = (labelId: string, wasTicked: boolean) =>
    setChosen(wasTicked ? chosen.filter(id => id !== labelId) : [...chosen, labelId])

  const save = async () => {
    if (!lead) return
    setSaving(true)
    // One of them may have been deleted meanwhile.
    const existing = labels.map(({ labelId }) => labelId).filter(id => chosen.includes(id))
    const isSaved = await setLeadLabels(lead.leadId, existing)
    setSaving(false)
    if (isSaved) {
      // The agent may have left meanwhile, and would be taken further back.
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
      {hasLabels ? <SelectLabels labels={labels} selectedLabels={chosen} onChange={toggle} /> : <NoLabels />}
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

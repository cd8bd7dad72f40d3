import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { EditPencilWriteOutline } from '@vimble/icons/EditPencilWriteOutline'
import { Icon, Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { CREATE_LABELS } from '../../../base/constants/screenNames'
import { useGlobalAlertVimble } from '../../../base/contexts/useGlobalAlertVimble'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useFadeIn } from '../../../base/hooks/useFadeIn'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { Label } from '../../../kit/Label'
import { Touchable } from '../../../kit/press/Touchable'
import { DeleteConfirmationModal } from './DeleteConfirmationModal'
import { failureAlert } from './failureAlert'
import { LabelsPage } from './LabelsPage'
import { NoLabels } from './NoLabels'
import { useLabels } from './useLabels'

/** Lists the agent's labels, to create, edit and delete them. */
export const LeadsManageLabelsScreen = observer(() => {
  const { labels, limit, hasReachedLimit, deleteLabel } = useLabels()
  const { formatMessage } = useLocalize()
  const alert = useGlobalAlertVimble()
  const navigation = useNavigation<ScreenNavigation>()
  const opacity = useFadeIn(true)
  const [selected, setSelected] = useState<LeadLabel>()
  /** Label that is being deleted. Meanwhile, the agent may select another label. */
  const [deleting, setDeleting] = useState<LeadLabel>()

  const remove = async () => {
    if (!selected) return
    setDeleting(selected)
    const isDeleted = await deleteLabel(selected.labelId)
    setDeleting(current => (current === selected ? undefined : current))
    setSelected(current => (current === selected ? undefined : current))
    if (!isDeleted) alert.show(failureAlert(formatMessage, isDeleted, 'lead.labels.not_deleted'))
  }
  return (
    <LabelsPage id="manage-labels" title={formatMessage({ id: 'lead.menu.labels' })}>
      {labels.length === 0 && <NoLabels />}
      <Animated.View style={{ opacity }}>
        {labels.map(label => (
          <LabelRow
            key={label.labelId}
            label={label}
            onChange={() => navigation.navigate(CREATE_LABELS, { label })}
            onDelete={() => setSelected(label)}
          />
        ))}
      </Animated.View>
      {hasReachedLimit ? (
        <Text {...injectViewId('manage-labels-limit')} typography="body/xs" color="text/active/secondary">
          {formatMessage({ id: 'lead.labels.limit' }, { limit })}
        </Text>
      ) : (
        <Button
          {...injectViewId('manage-labels-create')}
          type={labels.length > 0 ? 'secondary' : 'primary'}
          style={styles.create}
          onPress={() => navigation.navigate(CREATE_LABELS)}
        >
          <Button.Text>{formatMessage({ id: 'lead.labels.create' })}</Button.Text>
        </Button>
      )}
      <DeleteConfirmationModal
        name={selected?.name}
        isVisible={!!selected}
        isDeleteLoading={!!selected && selected === deleting}
        onClose={() => setSelected(undefined)}
        onDelete={() => void remove()}
      />
    </LabelsPage>
  )
})

interface LabelRowProps {
  label: LeadLabel
  onChange: () => void
  onDelete: () => void
}

function LabelRow({ label: { name, type, backgroundColor }, onChange, onDelete }: LabelRowProps) {
  const { formatMessage } = useLocalize()
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <Label text={name} type={type} bg={backgroundColor} />
      </View>
      <Touchable
        accessibilityLabel={formatMessage({ id: 'lead.labels.change_name' }, { name })}
        style={styles.icon}
        onPress={onChange}
      >
        <Icon icon={EditPencilWriteOutline} width={20} height={20} />
      </Touchable>
      <Touchable
        accessibilityLabel={formatMessage({ id: 'lead.labels.delete_name' }, { name })}
        style={styles.icon}
        onPress={onDelete}
      >
        <Icon icon={DeleteRemoveGarbageWasteTrashCanOutline} width={20} height={20} />
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  label: { flex: 1 },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  create: { minWidth: 142, alignSelf: 'center' }
})

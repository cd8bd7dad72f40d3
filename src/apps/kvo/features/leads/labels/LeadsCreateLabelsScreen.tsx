import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation, useRoute } from '@react-navigation/native'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { BottomShelf } from '@vimble/packages/kelvaro/BottomShelf'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { LABEL_NAME_MAX_LENGTH } from '../../../base/constants/leads'
import type { CREATE_LABELS } from '../../../base/constants/screenNames'
import { useGlobalAlertVimble } from '../../../base/contexts/useGlobalAlertVimble'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { Label } from '../../../kit/Label'
import { duplicateNameExists } from './duplicateNameExists'
import { failureAlert } from './failureAlert'
import { type LabelStyle, LabelSwatches } from './LabelSwatches'
import { LabelsPage } from './LabelsPage'
import { useLabels } from './useLabels'
import { validateLabelName } from './validateLabelName'

const defaultStyle: LabelStyle = { type: 'secondary', backgroundColor: 'green' }

/** Creates a label, or edits the one in the route's parameters. */
export const LeadsCreateLabelsScreen = observer(() => {
  const { label } = useRoute<ScreenRoute<typeof CREATE_LABELS>>().params ?? {}
  const { labels, saveLabel } = useLabels()
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const alert = useGlobalAlertVimble()
  const navigation = useNavigation()
  const [typed, setTyped] = useState(label?.name ?? '')
  const [isTouched, setTouched] = useState(false)
  const [labelStyle, setLabelStyle] = useState<LabelStyle>(label ?? defaultStyle)
  const [isSaving, setSaving] = useState(false)
  const name = typed.trim()
  const errorText = validateLabelName(name, formatMessage, duplicateNameExists(labels, name, label?.labelId))

  const save = async () => {
    setTouched(true)
    if (errorText || isSaving) return
    setSaving(true)
    const { type, backgroundColor } = labelStyle
    const isSaved = await saveLabel({ labelId: label?.labelId, name, type, backgroundColor })
    setSaving(false)
    if (isSaved) {
      // Don't go back if the agent has already left this screen, because that would close another screen.
      if (navigation.isFocused()) navigation.goBack()
    } else alert.show(failureAlert(formatMessage, isSaved, 'lead.labels.not_saved'))
  }
  return (
    <LabelsPage
      id="create-label"
      title={formatMessage({ id: label ? 'lead.labels.change' : 'lead.labels.create' })}
      footer={
        <BottomShelf
          id="create-label"
          primaryLabel={formatMessage({ id: 'common.save' })}
          isPrimaryLoading={isSaving}
          onPressPrimary={() => void save()}
        />
      }
    >
      <TextField error={isTouched && !!errorText} currentLength={name.length} maxLength={LABEL_NAME_MAX_LENGTH}>
        <TextField.TitleLayout.Title>{formatMessage({ id: 'lead.labels.name' })}</TextField.TitleLayout.Title>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            {...injectViewId('label-name')}
            value={typed}
            placeholder={formatMessage({ id: 'lead.labels.name.placeholder' })}
            enterKeyHint="done"
            onChangeText={text => {
              setTyped(text)
              setTouched(true)
            }}
            onSubmitEditing={() => void save()}
          />
        </TextField.InputLayout>
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText {...injectViewId('label-name-fault')}>
            {isTouched && errorText}
          </TextField.HelperLayout.HelpText>
          <TextField.HelperLayout.Counter />
        </TextField.HelperLayout>
      </TextField>
      <View style={{ gap: spacing('x2') }}>
        <Text typography="label/s">{formatMessage({ id: 'lead.labels.colour' })}</Text>
        <LabelSwatches value={labelStyle} onChange={setLabelStyle} />
      </View>
      {name ? <Label text={name} type={labelStyle.type} bg={labelStyle.backgroundColor} /> : null}
    </LabelsPage>
  )
})

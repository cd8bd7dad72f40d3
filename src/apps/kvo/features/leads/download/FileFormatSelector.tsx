import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { RadioGroup } from '@vimble/packages/kelvaro/RadioGroup'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { FileFormatCodes } from '../../../base/constants/leads'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'

const formats = [
  [FileFormatCodes.Csv, 'CSV', 'csv-option'],
  [FileFormatCodes.Xlsx, 'Excel', 'excel-option']
] as const

export const FileFormatSelector = observer(() => {
  const { fileFormat, setFileFormat } = useStore().downloadLeadsService
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const title = formatMessage({ id: 'lead.download.file.format' })
  return (
    <View {...injectViewId('file-format-selector')} style={{ gap: spacing('x2') }}>
      <Text typography="label/s">{title}</Text>
      <RadioGroup value={fileFormat} onValueChange={setFileFormat} labelFirst={false}>
        <View role="radiogroup" aria-label={title} style={styles.row}>
          {formats.map(([code, label, id]) => (
            <RadioGroup.Radio key={code} {...injectViewId(id)} value={code} style={styles.half}>
              <RadioGroup.Radio.Label>{label}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </View>
      </RadioGroup>
    </View>
  )
})

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, half: { flex: 1 } })

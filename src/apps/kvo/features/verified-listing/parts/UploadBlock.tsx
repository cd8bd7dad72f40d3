import { injectViewId } from '@platform/injectViewId'
import { Icon, Text, useVimble } from '@vimble/packages/kelvaro'
import { useEffect } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useMediaScreenModal } from '../../../base/contexts/useMediaScreenModal'
import { type FileInfo, useFilePicker } from '../../my-listings/offers'
import { uploadBlockConfig, VL_AUTOMATION_IDS } from '../config'

interface UploadBlockProps {
  onFileUpload: (files: FileInfo[]) => void
  /** Called with true when a picker opens, and with false once its files are ready or the agent has cancelled. */
  onPickerChange: (isOpen: boolean) => void
}

/** Lets the agent add documents and photos. */
export function UploadBlock({ onFileUpload, onPickerChange }: UploadBlockProps) {
  const { formatMessage } = useLocalize()
  const { spacing, color, borderRadius } = useVimble()
  const modal = useMediaScreenModal()
  const { handleDocumentPick, handleImagePick, isPickerOpen } = useFilePicker(onFileUpload)
  useEffect(() => onPickerChange(isPickerOpen), [isPickerOpen, onPickerChange])
  const { icon, supportedFileTypesLocaleKey, sizeLimitLocaleKey } = uploadBlockConfig

  const choose = (pick: () => Promise<void>) => () => {
    void pick()
    modal.close()
  }
  const open = () => {
    if (isPickerOpen) return
    modal.show([
      { title: 'Choose document', onPress: choose(handleDocumentPick) },
      { title: 'Choose photo', onPress: choose(handleImagePick) }
    ])
  }
  return (
    <Pressable
      {...injectViewId(VL_AUTOMATION_IDS.UPLOAD_BLOCK)}
      role="button"
      onPress={open}
      style={[
        styles.block,
        {
          gap: spacing('x2'),
          padding: spacing('x5'),
          borderColor: color('border/active/tertiary'),
          borderRadius: borderRadius('medium')
        }
      ]}
    >
      <Icon icon={icon} width={40} height={40} />
      <Text typography="body/s" style={styles.text}>
        {formatMessage({ id: supportedFileTypesLocaleKey })}
      </Text>
      <Text typography="body/xs" color="text/active/secondary" style={styles.text}>
        {formatMessage({ id: sizeLimitLocaleKey })}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', borderWidth: 1, borderStyle: 'dashed' },
  text: { textAlign: 'center' }
})

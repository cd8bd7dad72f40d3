import { injectViewId } from '@platform/react/injectViewId'
import { Icon, Text, useVimble } from '@vimble/packages/kelvaro'
import { Pressable, StyleSheet } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useMediaScreenModal } from '../../../base/contexts/useMediaScreenModal'
import type { useFilePicker } from '../../my-listings/offers'
import { uploadBlockConfig, VL_AUTOMATION_IDS } from '../config'

/** Lets the agent add documents and photos. */
export function UploadBlock({ handleDocumentPick, handleImagePick, isPickerOpen }: ReturnType<typeof useFilePicker>) {
  const { formatMessage } = useLocalize()
  const { spacing, color, borderRadius } = useVimble()
  const modal = useMediaScreenModal()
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

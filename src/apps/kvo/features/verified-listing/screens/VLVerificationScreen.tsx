import { useNavigation } from '@react-navigation/native'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { useEffect, useRef } from 'react'
import { Platform, View } from 'react-native'
import { type AlertContent, useGlobalAlertVimble } from '../../../base/contexts/useGlobalAlertVimble'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { useLeaveDialog } from '../../../kit/hooks/useLeaveDialog'
import { usePreventLeave } from '../../../kit/hooks/usePreventLeave'
import type { ListingId } from '../../../stores/listings/Listing'
import { DocumentStatus, useFilePicker } from '../../my-listings/offers'
import { DocumentGuidelines } from '../parts/DocumentGuidelines'
import { DocumentItem } from '../parts/DocumentItem'
import { UploadBlock } from '../parts/UploadBlock'
import { VLWrapper } from '../parts/VLWrapper'
import { type Outcome, useApplication } from '../useApplication'
import { InfoView } from './InfoView'

interface VLVerificationScreenProps {
  listingId: ListingId
  /** Called with true when the success message appears, and with false when the agent leaves this screen. */
  onSuccess: (isShown: boolean) => void
  /** Closes the whole flow. */
  onClose: () => void
}

const failures: Partial<Record<Outcome, { heading: TextId; description: TextId }>> = {
  'documents missing': { heading: 'vl.failure.documents', description: 'vl.failure.documents.description' },
  'in review': { heading: 'vl.failure.in_review', description: 'vl.failure.in_review.description' },
  refused: { heading: 'vl.failure.refused', description: 'vl.failure.refused.description' },
  unknown: { heading: 'vl.failure.unknown', description: 'vl.failure.unknown.description' }
}

/** Screen to add documents and send the application. */
export function VLVerificationScreen({ listingId, onSuccess, onClose }: VLVerificationScreenProps) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const alert = useGlobalAlertVimble()
  const navigation = useNavigation()
  const { documents, add, remove, send, reason, isSending, isSent } = useApplication({ listingId })
  const picker = useFilePicker(add)
  // After the picker has closed, phones may have to download the files first. Browsers don't always report a closed
  // picker.
  const isPreparing = picker.isPickerOpen && Platform.OS !== 'web'
  usePreventLeave((documents.length > 0 || isPreparing) && !isSent, useLeaveDialog())
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the message changes
  useEffect(() => {
    if (!isSent) return undefined
    onSuccess(true)
    return () => onSuccess(false)
  }, [isSent])

  const failureAlert = useRef<AlertContent>(undefined)
  // Close the alert when the agent leaves, because it is about documents that are discarded then.
  useEffect(() => () => failureAlert.current && alert.close(failureAlert.current), [alert])

  const apply = async () => {
    alert.close()
    const outcome = (await send()) ?? 'sent'
    const failure = failures[outcome]
    if (!failure || !navigation.isFocused()) return
    const heading = formatMessage({ id: failure.heading })
    const description = (outcome === 'refused' && reason.current) || formatMessage({ id: failure.description })
    failureAlert.current = { color: 'red', heading, description, autoHide: false, dismissable: true }
    alert.show(failureAlert.current)
  }
  const canSend = documents.length > 0 && documents.every(({ status }) => status !== DocumentStatus.Invalid)
  const action = isSent
    ? { testId: 'vl-done-button', label: formatMessage({ id: 'vl.sent.done' }), onPress: onClose }
    : {
        testId: 'vl-send-button',
        label: formatMessage({ id: 'vl.send' }),
        disabled: !canSend,
        loading: isSending || isPreparing,
        onPress: () => void apply()
      }
  return (
    <VLWrapper actions={[action]}>
      <View style={{ padding: spacing('x4'), gap: spacing('x4') }}>
        {!isSent && (
          <>
            <Text role="heading" typography="title/s">
              {formatMessage({ id: 'vl.verification.title' })}
            </Text>
            <DocumentGuidelines />
            {!isSending && <UploadBlock {...picker} />}
            <View>
              {documents.map(({ id, file, status, message, isUploaded }) => (
                <DocumentItem
                  key={id}
                  name={file.name || formatMessage({ id: 'vl.document.photo' })}
                  status={status}
                  message={message}
                  daId={{ delete: `vl-document-delete-${id}`, download: `vl-document-download-${id}` }}
                  onDelete={isUploaded || isSending ? undefined : () => remove(id)}
                />
              ))}
            </View>
          </>
        )}
        <InfoView isSent={isSent} />
      </View>
    </VLWrapper>
  )
}

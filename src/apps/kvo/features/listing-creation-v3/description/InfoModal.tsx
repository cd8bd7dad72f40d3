import { BulletPointOutline } from '@vimble/icons/BulletPointOutline'
import { Icon, Text } from '@vimble/packages/listing-creation'
import { VimbleCompactModal } from '@vimble/packages/listing-creation/VimbleCompactModal'
import { StyleSheet, View } from 'react-native'
import type { FormatMessage } from '../../../base/contexts/useLocalize'

export const InfoModalType = { MinWord: 'minWord', AiVideo: 'aiVideo', None: 'none' } as const
export type InfoModalType = (typeof InfoModalType)[keyof typeof InfoModalType]

interface InfoModalProps {
  onClose: () => void
  formatMessage: FormatMessage
  isVisible: boolean
  isAiVideo: boolean
}

const texts = {
  ai_video: {
    heading: 'modal.requirements.title',
    requirements: ['modal.ai_video.requirements.1', 'modal.ai_video.requirements.2']
  },
  min_words: { heading: 'modal.requirement.title', requirements: ['modal.min_words.requirements.1'] }
} as const

/** Explains the minimum word count, or what an AI video requires. */
export function InfoModal({ onClose, formatMessage, isVisible, isAiVideo }: InfoModalProps) {
  const kind = isAiVideo ? 'ai_video' : 'min_words'
  const { heading, requirements } = texts[kind]
  return (
    <VimbleCompactModal
      isVisible={isVisible}
      headline={formatMessage({ id: `modal.${kind}.title` })}
      onClose={onClose}
      onBackdropPress={onClose}
      dataAutomationId="info-modal"
    >
      <VimbleCompactModal.Body dataAutomationId="info-modal-body" style={styles.body}>
        <Text typography="body/s">{formatMessage({ id: `modal.${kind}.description` })}</Text>
        <Text typography="label/m">{formatMessage({ id: heading })}</Text>
        {requirements.map(id => (
          <View key={id} style={styles.requirement}>
            <Icon icon={BulletPointOutline} width={16} height={16} />
            <Text typography="body/s" style={styles.text}>
              {formatMessage({ id })}
            </Text>
          </View>
        ))}
      </VimbleCompactModal.Body>
    </VimbleCompactModal>
  )
}

const styles = StyleSheet.create({
  body: { gap: 16 },
  requirement: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 }
})

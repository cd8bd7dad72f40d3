import { inlineButtonProps } from '@vimble/foundation/inlineButtonProps'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { useAtomValue } from 'jotai'
import { descriptionMember } from '../../fields/description/descriptionUIAtom'
import { useTexts } from '../../texts/useTexts'
import { InfoModal, type InfoModalProps } from './InfoModal'

/** Explains that an AI video requires a longer description, and what else is needed. */
export function AIVideoNoteModal(props: InfoModalProps) {
  const t = useTexts()
  const { spacing } = useVimble()
  if (!useAtomValue(descriptionMember('isAiVideoNoteVisible'))) return null
  return (
    <>
      <InfoModal {...props} title={t('ai_video')}>
        <Text typography="body/s">{t('ai_video_description')}</Text>
        <Text typography="label/m">{t('requirement')}</Text>
        <Text typography="body/s">{t('ai_video_character_count')}</Text>
        <Text typography="body/s">{t('ai_video_character_photo_count')}</Text>
      </InfoModal>
      <Text typography="label/s" style={{ marginTop: spacing('x3') }}>{`${t('note')}: `}</Text>
      <Text typography="label/xs">
        {t('ai_video_note')}
        <Text
          typography="label/xs"
          {...inlineButtonProps}
          underline
          testID="test-ai-video-note"
          onPress={() => props.toggle(true)}
        >
          {t('ai_video')}
        </Text>
      </Text>
    </>
  )
}

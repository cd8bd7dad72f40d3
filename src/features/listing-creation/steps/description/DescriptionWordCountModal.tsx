import { Text } from '@vimble/packages/listing-creation'
import { useAtomValue } from 'jotai'
import { descriptionMember } from '../../fields/description/descriptionUIAtom'
import { useTexts } from '../../texts/useTexts'
import { InfoModal, type InfoModalProps } from './InfoModal'

export function DescriptionWordCountModal(props: InfoModalProps) {
  const t = useTexts()
  const count = useAtomValue(descriptionMember('descriptionMinWordCount'))
  return (
    <InfoModal {...props} title={t('description_word_count_modal_title', { count })}>
      <Text typography="body/s">{t('description_word_count_modal_description')}</Text>
      <Text typography="label/m">{t('requirement')}</Text>
      <Text typography="body/s">{t('word_count_requirement', { count })}</Text>
    </InfoModal>
  )
}

import type { ImageItem } from '@core/database/draftMedia'
import { MegaphoneLoudSpeakPromoteOutline } from '@vimble/icons/MegaphoneLoudSpeakPromoteOutline'
import { useSetAtom } from 'jotai'
import { useState } from 'react'
import { useTexts } from '../../texts/useTexts'
import { appealAtom } from '../actions/mediaActions'
import { AppealModal } from '../views/AppealModal'
import { useUnsentTexts } from './useUnsentTexts'

/** Lets the agent object to a suspension: the action for a suspended medium, and the form that it opens. */
export function useAppeal(id: string) {
  const t = useTexts()
  const send = useSetAtom(appealAtom)
  const unsent = useUnsentTexts()
  const [mediaId, setMediaId] = useState<number>()
  const close = () => setMediaId(undefined)
  return {
    actionFor: ({ id: suspended, appealSent }: ImageItem) => ({
      id: 'option-appeal',
      title: t(appealSent ? 'media_item_cta_appeal_sent' : 'media_item_cta_appeal'),
      icon: MegaphoneLoudSpeakPromoteOutline,
      disabled: appealSent === true,
      onPress: () => setMediaId(suspended)
    }),
    modal: (
      <AppealModal
        id={`${id}-appeal`}
        shouldShow={mediaId !== undefined}
        onClose={close}
        initialReason={unsent.of(mediaId)}
        onSend={reason => {
          close()
          if (mediaId !== undefined) unsent.keep(mediaId, reason, send(mediaId, reason))
        }}
        texts={{
          heading: t('appeal_modal_heading'),
          procedure: t('appeal_modal_procedure'),
          shareYourReasons: t('appeal_modal_share_your_reasons'),
          placeholder: t('appeal_modal_placeholder'),
          save: t('save'),
          cancel: t('cancel')
        }}
      />
    )
  }
}

import { useUnsentTexts } from '@feature/listing-creation/gallery/sections/useUnsentTexts'
import { AppealModal } from '@feature/listing-creation/gallery/views/AppealModal'
import { MegaphoneLoudSpeakPromoteOutline } from '@vimble/icons/MegaphoneLoudSpeakPromoteOutline'
import { useState } from 'react'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import type { Medium } from '../../store/ListingData'
import { useLcv3Store, useStoreValue } from '../../store/useLcv3Store'
import { sendAppeal } from './mediaActions'
import { isSuspended } from './moderation'

/** Lets the agent object to a suspension: the actions for a medium, and the form that they open. */
export function useAppeal(id: string) {
  const { formatMessage } = useLocalize()
  const say = (text: TextId) => formatMessage({ id: text })
  const store = useLcv3Store()
  const appealed = useStoreValue('events.appealedMedia')
  const unsent = useUnsentTexts()
  const [medium, setMedium] = useState<Medium>()
  const close = () => setMedium(undefined)

  function actionsFor(each: Medium) {
    if (!isSuspended(each)) return []
    const isSent = each.appealSent === true || appealed.includes(each.id)
    return [
      {
        id: 'option-appeal',
        title: say(isSent ? 'media_item.cta.appeal_sent' : 'media_item.cta.appeal'),
        icon: MegaphoneLoudSpeakPromoteOutline,
        disabled: isSent,
        onPress: () => setMedium(each)
      }
    ]
  }
  const modal = (
    <AppealModal
      id={`${id}-appeal`}
      shouldShow={medium !== undefined}
      onClose={close}
      initialReason={unsent.of(medium?.id)}
      onSend={reason => {
        close()
        if (medium) void unsent.keep(medium.id, reason, sendAppeal(medium, reason, store))
      }}
      texts={{
        heading: say('appeal_modal.heading'),
        procedure: say('appeal_modal.procedure'),
        shareYourReasons: say('appeal_modal.share_your_reasons'),
        placeholder: say('appeal_modal.placeholder'),
        save: say('common.save'),
        cancel: say('common.cancel')
      }}
    />
  )
  return { actionsFor, modal }
}

import { useAppealForm } from '@feature/listing-creation/gallery/views/useAppealForm'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import type { Medium } from '../../store/ListingData'
import { useLcv3Store, useStoreValue } from '../../store/useLcv3Store'
import { sendAppeal } from './mediaActions'
import { isSuspended } from './moderation'

/** Lets the agent appeal against a suspension. Returns the action for a media item, and the form that it opens. */
export function useAppeal(id: string) {
  const { formatMessage } = useLocalize()
  const say = (text: TextId) => formatMessage({ id: text })
  const store = useLcv3Store()
  const appealed = useStoreValue('events.appealedMedia')
  const { actionFor, modal } = useAppealForm({
    id,
    send: (mediaId, reason) => sendAppeal({ id: mediaId }, reason, store),
    texts: {
      appeal: say('media_item.cta.appeal'),
      isSent: say('media_item.cta.appeal_sent'),
      heading: say('appeal_modal.heading'),
      procedure: say('appeal_modal.procedure'),
      shareYourReasons: say('appeal_modal.share_your_reasons'),
      placeholder: say('appeal_modal.placeholder'),
      save: say('common.save'),
      cancel: say('common.cancel')
    }
  })
  const actionsFor = (medium: Medium) =>
    isSuspended(medium) ? [actionFor(medium.id, medium.appealSent === true || appealed.includes(medium.id))] : []
  return { actionsFor, modal }
}

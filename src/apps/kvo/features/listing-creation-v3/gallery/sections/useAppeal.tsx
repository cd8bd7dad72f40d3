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
  const translate = (text: TextId) => formatMessage({ id: text })
  const store = useLcv3Store()
  const appealed = useStoreValue('events.appealedMedia')
  const { actionFor, modal } = useAppealForm({
    id,
    send: (mediaId, reason) => sendAppeal({ id: mediaId }, reason, store),
    texts: {
      appeal: translate('media_item.cta.appeal'),
      isSent: translate('media_item.cta.appeal_sent'),
      heading: translate('appeal_modal.heading'),
      procedure: translate('appeal_modal.procedure'),
      shareYourReasons: translate('appeal_modal.share_your_reasons'),
      placeholder: translate('appeal_modal.placeholder'),
      save: translate('common.save'),
      cancel: translate('common.cancel')
    }
  })
  const actionsFor = (medium: Medium) =>
    isSuspended(medium) ? [actionFor(medium.id, medium.appealSent === true || appealed.includes(medium.id))] : []
  return { actionsFor, modal }
}

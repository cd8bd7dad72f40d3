import type { ImageItem } from '@core/database/draftMedia'
import { useSetAtom } from 'jotai'
import { MediaStatus } from '../../draft/media/MediaSection'
import { useTexts } from '../../texts/useTexts'
import { appealAtom } from '../actions/mediaActions'
import { useAppealForm } from '../views/useAppealForm'

/** Lets the agent appeal against a suspension. Returns the actions for a media item, and the form that they open. */
export function useAppeal(id: string) {
  const t = useTexts()
  const { actionFor, modal } = useAppealForm({
    id,
    send: useSetAtom(appealAtom),
    texts: {
      appeal: t('media_item_cta_appeal'),
      isSent: t('media_item_cta_appeal_sent'),
      heading: t('appeal_modal_heading'),
      procedure: t('appeal_modal_procedure'),
      shareYourReasons: t('appeal_modal_share_your_reasons'),
      placeholder: t('appeal_modal_placeholder'),
      save: t('save'),
      cancel: t('cancel')
    }
  })
  const actionsFor = ({ id: mediaId, statusCode, appealSent }: ImageItem) =>
    statusCode === MediaStatus.Suspended ? [actionFor(mediaId, appealSent === true)] : []
  return { actionsFor, modal }
}

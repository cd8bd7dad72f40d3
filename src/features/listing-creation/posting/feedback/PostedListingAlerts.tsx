import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { editorOpened, type PostedListing } from '@core/host-bridge/hostBridge'
import { ThumbsDownThumbHandNoContraOutline } from '@vimble/icons/ThumbsDownThumbHandNoContraOutline'
import { ThumbsUpThumbHandYesProOutline } from '@vimble/icons/ThumbsUpThumbHandYesProOutline'
import { useEffect, useState } from 'react'
import { VimbleProvider } from '../../flow/VimbleProvider'
import { GalleryAlert, type GalleryAlertOptions } from '../../gallery/views/GalleryAlert'
import { useTexts } from '../../texts/useTexts'
import { Lcv3FeedbackModal } from './Lcv3FeedbackModal'

const alertDuration = 4000

interface PostedListingAlertsProps {
  posted: PostedListing
}

/** Shows the result of a post once the editor has closed, and asks the agent for feedback. */
export const PostedListingAlerts = ({ posted }: PostedListingAlertsProps) => (
  <VimbleProvider>
    <Alerts posted={posted} />
  </VimbleProvider>
)

function Alerts({ posted: { listingId, alert, asksForFeedback, isEdited } }: PostedListingAlertsProps) {
  const t = useTexts()
  const track = useScreenEventTracker()
  // Don't ask for feedback if there is a message that the agent has to close, because that message is more important.
  const isAsking = asksForFeedback && alert.autoHide !== false
  const [shown, show] = useState<'prompt' | 'modal' | 'message' | null>(isAsking ? 'prompt' : 'message')
  const [message, setMessage] = useState<GalleryAlertOptions>(alert)

  useEffect(() => {
    if (shown !== 'message' || message.autoHide === false) return
    const timer = setTimeout(() => show(null), alertDuration)
    return () => clearTimeout(timer)
  }, [shown, message])

  useEffect(() => {
    // Hide the question about feedback when the editor opens again, or it would seem to be about the next listing.
    const subscription = editorOpened.subscribe(() => show(current => (current === 'prompt' ? null : current)))
    return () => subscription.unsubscribe()
  }, [])

  const trackClick = (action: 'yes' | 'no' | 'close') =>
    track('listing_creation_feedback_prompt_click', {
      label: 'feedback_prompt_click',
      listing_id: listingId,
      action
    })
  const question = t(isEdited ? 'feedbacks_lcv3_edited' : 'feedbacks_lcv3_alert_message')
  const toast = (description: string) => {
    setMessage({ color: 'green', description })
    show('message')
  }

  const prompt: GalleryAlertOptions = {
    color: 'dark',
    heading: alert.description,
    description: question,
    showPrefixIcon: false,
    onClose: () => trackClick('close'),
    ctas: [
      {
        icon: <ThumbsUpThumbHandYesProOutline />,
        name: t('feedbacks_lcv3_good'),
        variant: 'light',
        rounded: true,
        onClick: () => {
          trackClick('yes')
          toast(t('feedbacks_lcv3_message_success'))
        }
      },
      {
        icon: <ThumbsDownThumbHandNoContraOutline width={24} height={24} />,
        name: t('feedbacks_lcv3_bad'),
        variant: 'light',
        rounded: true,
        onClick: () => {
          trackClick('no')
          show('modal')
        }
      }
    ]
  }
  return (
    <>
      {(shown === 'prompt' || shown === 'message') && (
        <GalleryAlert
          alert={{ offsetBottomNav: true, ...(shown === 'prompt' ? prompt : message) }}
          hide={() => show(null)}
        />
      )}
      <Lcv3FeedbackModal
        isVisible={shown === 'modal'}
        question={question}
        listingId={listingId}
        onClose={() => show(null)}
        onShowToast={toast}
      />
    </>
  )
}

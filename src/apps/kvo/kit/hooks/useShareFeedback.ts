import { shareAddress } from '@platform/links/shareAddress'
import { useRef } from 'react'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../base/contexts/useLocalize'
import { withLoader } from '../../base/network/runRequest'
import { useStore } from '../../stores/StoreProvider'

/** Shares the link to the agent's public reviews. */
export function useShareFeedback() {
  const { agentRatingReview } = useStore()
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const isLoading = useRef(false)
  const readyUrl = useRef<string>(undefined)

  /** Opens the share sheet with a delay, so that the bottom sheet with the pressed button starts to close first. */
  const share = (address: string) =>
    setTimeout(async () => {
      const title = formatMessage({ id: 'agent_rating.share_url.title' })
      try {
        const outcome = await shareAddress({ url: address.replaceAll(' ', '%20'), title })
        if (outcome === 'copied') snackbar.show({ message: formatMessage({ id: 'listings.link_copied' }) })
      } catch {
        // Browsers only allow sharing right after a press, so keep the link for the next press.
        readyUrl.current = address
        snackbar.show({ message: formatMessage({ id: 'listings.link_ready' }) })
      }
    }, 50)

  const handleShareButtonOnPress = async () => {
    if (isLoading.current) return
    if (readyUrl.current) {
      share(readyUrl.current)
      readyUrl.current = undefined
      return
    }
    isLoading.current = true
    await withLoader(() =>
      agentRatingReview.fetchShareUrl(
        () => share(agentRatingReview.shareUrlData?.responseData ?? ''),
        () => {
          const reason = agentRatingReview.shareUrlData?.statusInfo?.errorMessage
          snackbar.show({ message: reason || formatMessage({ id: 'agent_rating.share_url.error' }) })
        }
      )
    )
    isLoading.current = false
  }

  return { handleShareButtonOnPress, share }
}

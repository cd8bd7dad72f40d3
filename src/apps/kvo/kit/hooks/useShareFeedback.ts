import { shareAddress } from '@platform/shareAddress'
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

  /** Open the share sheet only after the sheet with the pressed button has started to close. */
  const share = (address: string) =>
    setTimeout(async () => {
      const title = formatMessage({ id: 'agent_rating.share_url.title' })
      try {
        const outcome = await shareAddress({ url: address.replaceAll(' ', '%20'), title })
        if (outcome === 'copied') snackbar.show({ message: formatMessage({ id: 'listings.link_copied' }) })
      } catch {
        // Browsers only share shortly after a press, so keep the link for the next one.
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

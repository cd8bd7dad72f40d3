import { shareAddress } from '@platform/shareAddress'
import { useRef } from 'react'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../base/contexts/useLocalize'
import { covered } from '../../base/network/ask'
import { useStore } from '../../stores/StoreProvider'

/** Hands the public page of the agent's reviews on to others. */
export function useShareFeedback() {
  const { agentRatingReview } = useStore()
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const isAsking = useRef(false)
  const ready = useRef<string>(undefined)

  /** The share sheet waits until the one that the agent has pressed in is on its way out. */
  const share = (address: string) =>
    setTimeout(async () => {
      const title = formatMessage({ id: 'agent_rating.share_url.title' })
      try {
        const outcome = await shareAddress({ url: address.replaceAll(' ', '%20'), title })
        if (outcome === 'copied') snackbar.show({ message: formatMessage({ id: 'listings.link_copied' }) })
      } catch {
        // Browsers hand nothing on long after a press.
        ready.current = address
        snackbar.show({ message: formatMessage({ id: 'listings.link_ready' }) })
      }
    }, 50)

  const handleShareButtonOnPress = async () => {
    if (isAsking.current) return
    if (ready.current) {
      share(ready.current)
      ready.current = undefined
      return
    }
    isAsking.current = true
    await covered(() =>
      agentRatingReview.fetchShareUrl(
        () => share(agentRatingReview.shareUrlData?.responseData ?? ''),
        () => {
          const reason = agentRatingReview.shareUrlData?.statusInfo?.errorMessage
          snackbar.show({ message: reason || formatMessage({ id: 'agent_rating.share_url.error' }) })
        }
      )
    )
    isAsking.current = false
  }

  return { handleShareButtonOnPress, share }
}

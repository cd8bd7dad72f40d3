import type { Outcome } from '@core/payments/SinglePayments'
import { DenialReasonType } from '@service/dorvelle-api/DenialReasonType'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { isOutcomeUnknown } from '../../../../base/network/RequestError'
import { runRequest } from '../../../../base/network/runRequest'
import type { TextId } from '../../../../base/texts/Texts'
import { useStore } from '../../../../stores/StoreProvider'
import { SYNC_CROSS_LISTING } from './queries'
import { requestPartnerService } from './requestPartnerService'

interface Copies {
  sboCrossListing_syncCrossListingFromKVO?: {
    results?: readonly { success?: boolean; errorMessage?: string | null }[] | null
  }
}

export interface Copy {
  /** Whether the listing was copied to Sembrio. Undefined if the response was lost. */
  isCopied: Outcome
  /** Error message to show to the agent. */
  reason?: string
}

const reasons: Partial<Record<string, TextId>> = {
  [DenialReasonType.InsufficientBalance]: 'cross_listing.no_credits',
  [DenialReasonType.AgentListingLimitExceeded]: 'cross_listing.limit_reached'
}

/** Creates or updates a listing's copy on Sembrio. Also works outside the editor. */
export function useCopyToSembrio() {
  const { appState } = useStore()
  const { formatMessage } = useLocalize()

  /** Returns the text to show for the service's error message, which is a code or a sentence. */
  const reasonOf = (message?: string | null) => {
    const id = reasons[message ?? '']
    if (id) return formatMessage({ id })
    return message?.includes(' ') ? message : undefined
  }

  const copyToSembrio = async (listingId: number | string, onResponse?: () => void): Promise<Copy> => {
    let copy: Copy = { isCopied: false }
    await runRequest({
      send: () =>
        requestPartnerService<Copies>(appState.locale, SYNC_CROSS_LISTING, { listingIds: [Number(listingId)] }),
      log: 'Error while copying a listing to Sembrio',
      onSuccess: ({ sboCrossListing_syncCrossListingFromKVO: response }) => {
        const failed = response?.results?.find(({ success }) => !success)
        copy = { isCopied: Boolean(response?.results) && !failed, reason: reasonOf(failed?.errorMessage) }
        onResponse?.()
      },
      onFailure: error => {
        if (isOutcomeUnknown(error)) copy = { isCopied: undefined }
      }
    })
    return copy
  }

  /** Returns the message to show if the copy of a saved listing may be outdated, or undefined if it is up to date. */
  const copyFault = ({ isCopied, reason }: Copy): string | undefined => {
    if (isCopied) return undefined
    const text = formatMessage({
      id: isCopied === false ? 'cross_listing.update_failed' : 'cross_listing.update_unknown'
    })
    return reason ? `${text} ${reason}` : text
  }
  return { copyToSembrio, copyFault }
}

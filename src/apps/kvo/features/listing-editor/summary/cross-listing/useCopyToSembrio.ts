import type { Outcome } from '@core/payments/SinglePayments'
import { DenialReasonType } from '@service/dorvelle-api/DenialReasonType'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { ask } from '../../../../base/network/ask'
import { isOutcomeUnknown } from '../../../../base/network/RequestError'
import type { TextId } from '../../../../base/texts/Texts'
import { useStore } from '../../../../stores/StoreProvider'
import { askPartner } from './askPartner'
import { SYNC_CROSS_LISTING } from './queries'

interface Copies {
  sboCrossListing_syncCrossListingFromKVO?: {
    results?: readonly { success?: boolean; errorMessage?: string | null }[] | null
  }
}

export interface Copy {
  /** False when there is no new copy, and nothing when the answer was lost. */
  isCopied: Outcome
  /** Why not, in words for the agent. */
  reason?: string
}

const reasons: Partial<Record<string, TextId>> = {
  [DenialReasonType.InsufficientBalance]: 'cross_listing.no_credits',
  [DenialReasonType.AgentListingLimitExceeded]: 'cross_listing.limit_reached'
}

/** Puts a copy of a listing on Sembrio, or brings the one there up to date. Works wherever the listing is shown. */
export function useCopyToSembrio() {
  const { appState } = useStore()
  const { formatMessage } = useLocalize()

  /** The service answers with a code, or with a sentence. */
  const reasonOf = (message?: string | null) => {
    const id = reasons[message ?? '']
    if (id) return formatMessage({ id })
    return message?.includes(' ') ? message : undefined
  }

  const copyToSembrio = async (listingId: number | string, onAnswer?: () => void): Promise<Copy> => {
    let copy: Copy = { isCopied: false }
    await ask({
      send: () => askPartner<Copies>(appState.locale, SYNC_CROSS_LISTING, { listingIds: [Number(listingId)] }),
      log: 'Error while copying a listing to Sembrio',
      onSuccess: ({ sboCrossListing_syncCrossListingFromKVO: answer }) => {
        const refused = answer?.results?.find(({ success }) => !success)
        copy = { isCopied: Boolean(answer?.results) && !refused, reason: reasonOf(refused?.errorMessage) }
        onAnswer?.()
      },
      onFailure: error => {
        if (isOutcomeUnknown(error)) copy = { isCopied: undefined }
      }
    })
    return copy
  }

  /** What the agent has to know of the copy of a listing that is saved; nothing when that is up to date. */
  const copyFault = ({ isCopied, reason }: Copy): string | undefined => {
    if (isCopied) return undefined
    const text = formatMessage({
      id: isCopied === false ? 'cross_listing.update_failed' : 'cross_listing.update_unknown'
    })
    return reason ? `${text} ${reason}` : text
  }
  return { copyToSembrio, copyFault }
}

import type { Result } from '@core/results/Result'
import { atom } from 'jotai'
import { UnknownOutcomeError } from '../../draft/media/MediaChanges'
import { markListingChangedAtom } from '../../flow/leaving/exitAtoms'
import type { TextKey } from '../../texts/useTexts'
import { showErrorAtom, showSuccessAtom, showUnknownOutcomeAtom } from '../messageAtoms'

/** Shows the agent whether a request has succeeded, and resolves to true if so. */
export const showResultAtom = atom(
  null,
  async (_get, set, request: Promise<Result<unknown>>, texts: { success?: TextKey; failure: TextKey }) => {
    const result = await request
    const isDone = result.status === 'success'
    const isOutcomeUnknown = result.status === 'failure' && result.exception instanceof UnknownOutcomeError
    if (isDone || isOutcomeUnknown) set(markListingChangedAtom)
    if (isOutcomeUnknown) set(showUnknownOutcomeAtom)
    else if (!isDone) set(showErrorAtom, texts.failure)
    else if (texts.success) set(showSuccessAtom, texts.success)
    return isDone
  }
)

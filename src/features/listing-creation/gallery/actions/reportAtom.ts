import type { Result } from '@core/results/Result'
import { atom } from 'jotai'
import { OpenOutcomeError } from '../../draft/media/MediaChanges'
import { noteChangeAtom } from '../../flow/leaving/exitAtoms'
import type { TextKey } from '../../texts/useTexts'
import { tellFailureAtom, tellOpenOutcomeAtom, tellSuccessAtom } from '../notices'

/** Shows the agent the result of a request. Resolves to whether the request has succeeded. */
export const reportAtom = atom(
  null,
  async (_get, set, request: Promise<Result<unknown>>, texts: { success?: TextKey; failure: TextKey }) => {
    const result = await request
    const isDone = result.status === 'success'
    const isOpen = result.status === 'failure' && result.exception instanceof OpenOutcomeError
    if (isDone || isOpen) set(noteChangeAtom)
    if (isOpen) set(tellOpenOutcomeAtom)
    else if (!isDone) set(tellFailureAtom, texts.failure)
    else if (texts.success) set(tellSuccessAtom, texts.success)
    return isDone
  }
)

import { type FailedAnswer, FailedRequest, isBlockPage, NothingDone } from './errors'
import { isPage } from './exchange'

/** They speak of the sign-in, of time or of too many requests, not of what was asked. */
const besideTheMatter = [401, 408, 429]

/** Whether a failure says anything of what was asked. Lost connections, gateways and broken services say nothing. */
export function isVerdict(error: unknown): boolean {
  if (error instanceof NothingDone) return true
  return error instanceof FailedRequest && error.answer !== undefined && speaksOfTheMatter(error.answer)
}

function speaksOfTheMatter(answer: FailedAnswer): boolean {
  const { status, data } = answer
  if (status < 400 || status >= 500 || besideTheMatter.includes(status)) return false
  return !isBlockPage(answer) && !isPage(data)
}

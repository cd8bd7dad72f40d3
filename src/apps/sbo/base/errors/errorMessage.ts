import { translate } from '../texts/translate'
import { ERROR_CODES } from './ERROR_CODES'

const rowOf = (statusCode?: number, code?: string) =>
  ERROR_CODES.find(row => row.statusCode === statusCode && row.errorCode === code)

/** Returns the message for an error code. Without a code, returns the message for the status. */
export function errorMessage(statusCode?: number, code?: string): string {
  const row = rowOf(statusCode, code)
  if (!row) return translate('error_reason_general')
  return row.stringKey ? translate(row.stringKey) : (row.errorMessage ?? '')
}

/** Joins the titles and the messages of several error codes, one line for each. */
export function consolidateError(statusCode: number | null | undefined, codes: readonly string[]) {
  if (!statusCode) return { errorTitle: '', errorMessage: '' }
  return {
    errorTitle: codes.map(code => rowOf(statusCode, code)?.errorTitle ?? '').join('\n'),
    errorMessage: codes.map(code => errorMessage(statusCode, code)).join('\n')
  }
}

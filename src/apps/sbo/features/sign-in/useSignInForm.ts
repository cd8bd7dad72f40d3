import { useRef, useState } from 'react'
import { useLatestRequest } from '../../base/requests/latestRequest'
import type { AuthenticatorError } from '../../base/sign-in/Authenticator'
import type { TextId } from '../../base/texts/Texts'
import { isEmptyString, validateEmail } from './validateEmail'

export const problemOfEmail = (email: string): TextId | undefined => {
  if (isEmptyString(email)) return 'email_missing'
  return validateEmail(email) ? undefined : 'email_invalid'
}

/** Manages a sign-in form: sends one request at a time, and keeps the errors of the fields and of the request. */
export function useSignInForm<Field extends string>() {
  const ifLatest = useLatestRequest()
  const isSending = useRef(false)
  const [isBusy, setBusy] = useState(false)
  const [problems, setProblems] = useState<{ [F in Field]?: TextId }>({})
  const [error, setError] = useState(false)
  const [message, setMessage] = useState<string>()

  const clear = () => {
    setProblems({})
    setError(false)
  }

  /** Sends the form if no field has an error. Ignores the response if the agent has left the screen. */
  async function send<T>(
    fieldErrors: { [F in Field]?: TextId },
    request: () => Promise<T>,
    succeed: (response: T) => void
  ) {
    if (isSending.current) return
    setProblems(fieldErrors)
    if (Object.values(fieldErrors).some(Boolean)) return
    isSending.current = true
    setBusy(true)
    setError(false)
    try {
      succeed(await ifLatest(request()))
    } catch (failure) {
      setMessage((failure as AuthenticatorError).code)
      setError(true)
    }
    isSending.current = false
    setBusy(false)
  }

  return { send, clear, isBusy, problems, failure: { error, setError, message } }
}

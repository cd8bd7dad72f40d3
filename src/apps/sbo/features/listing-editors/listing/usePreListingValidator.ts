import { useApolloClient } from '@apollo/client/react'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useState } from 'react'
import { ERROR_CODES } from '../../../base/errors/ERROR_CODES'
import { errorMessage } from '../../../base/errors/errorMessage'
import { debounce } from '../../../base/requests/debounce'
import { createLatestRequest, type LatestRequest } from '../../../base/requests/latestRequest'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { PRE_VALIDATE_LISTING, type PreValidateInput } from './mutations'

const DEBOUNCE_TIME = 200
/** Status code to pass to `errorMessage` for rejected texts. */
const REJECTED_STATUS = 400

/** Names of the error messages in `validatorErrMsg`, by type of the validated text. */
const errorMessages = {
  locationLevel3: 'freeTextTownship',
  headline: 'headline',
  descriptionEn: 'descEn',
  descriptionMy: 'descMy'
} as const

interface Check {
  input: PreValidateInput
  inputType: keyof typeof errorMessages
}

/**
 * Validates the listing's texts on the server while the agent types. `useListingsCreation` holds the error messages.
 */
export function usePreListingValidator(id?: string) {
  const client = useApolloClient()
  const { validatorErrMsg, setValidatorErrMsg } = useListingsCreation()

  const send = useEffectEvent(async ({ input, inputType }: Check, ifLatest: LatestRequest) => {
    const show = (message: string | null) => {
      const name = errorMessages[inputType]
      setValidatorErrMsg(current => (current[name] === message ? current : { ...current, [name]: message }))
    }
    try {
      const { data } = await ifLatest(
        client.mutate({ mutation: PRE_VALIDATE_LISTING, variables: { input: id ? { ...input, id } : input } })
      )
      const [code] = data?.response?.errors ?? []
      if (code && !ERROR_CODES.some(({ errorCode }) => errorCode === code)) return
      show(code ? errorMessage(REJECTED_STATUS, code) : null)
    } catch {
      // The last error message may not apply to the new text.
      show(null)
    }
  })
  const [validator] = useState(() => {
    // Debounce each text separately, and ignore its outdated responses.
    const createCheck = () => {
      const ifLatest = createLatestRequest()
      return { ifLatest, run: debounce((check: Check) => void send(check, ifLatest), DEBOUNCE_TIME) }
    }
    const checks = new Map<string, ReturnType<typeof createCheck>>()
    return {
      preListingValidator(check: Check) {
        const own = checks.get(check.inputType) ?? createCheck()
        checks.set(check.inputType, own)
        own.ifLatest.discard()
        own.run(check)
      },
      stop() {
        for (const { ifLatest, run } of checks.values()) {
          run.cancel()
          ifLatest.discard()
        }
      }
    }
  })
  useEffect(() => validator.stop, [validator])
  return { preListingValidator: validator.preListingValidator, validatorErrMsg }
}

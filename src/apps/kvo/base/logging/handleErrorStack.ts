import { RequestError } from '../network/RequestError'

export interface StackFrame {
  functionName?: string
  /** File, line and column. */
  place?: string
}

/** Where this was called from: the frame of whoever called the function that asks. */
export function callingFrame(): StackFrame {
  // The first two frames are this function and the one that asks.
  const lines = (new Error().stack ?? '').split('\n').filter(line => /:\d+/.test(line))
  const [, functionName, place] = lines[2]?.match(/^\s*(?:at )?(?:async )?(?:(.*?)[ @])?\(?(.*?)\)?$/) ?? []
  return { functionName, place }
}

/** What a log record tells of a failure: where it was caught and, for a request, what was asked and answered. */
export function handleErrorStack({ functionName, place }: StackFrame, error?: unknown) {
  const failed = error instanceof RequestError ? error : undefined
  return {
    action: functionName,
    message: place,
    request: failed && { method: failed.config.method, address: failed.address },
    response: failed?.response && { status: failed.response.status }
  }
}

import { RequestError } from '../network/RequestError'

/** Returns the second stack frame. The first is the function that created the error, and the second is its caller. */
function callingFrame({ stack = '' }: Error) {
  const lines = stack.split('\n').filter(line => /:\d+/.test(line))
  const [, functionName, location] = lines[1]?.match(/^\s*(?:at )?(?:async )?(?:(.*?)[ @])?\(?(.*?)\)?$/) ?? []
  return { functionName, location }
}

/** Returns what to log about a failure: where it was caught and, if a request failed, the request and its response. */
export function handleErrorStack(trace: Error, error?: unknown) {
  const { functionName, location } = callingFrame(trace)
  const failed = error instanceof RequestError ? error : undefined
  return {
    action: functionName,
    message: location,
    request: failed && { method: failed.config.method, address: failed.address },
    response: failed?.response && { status: failed.response.status }
  }
}

import { RequestError } from '../network/RequestError'

/** Returns the stack frame of the caller of the function that created the trace. */
function callingFrame({ stack = '' }: Error) {
  const lines = stack.split('\n').filter(line => /:\d+/.test(line))
  const [, functionName, place] = lines[1]?.match(/^\s*(?:at )?(?:async )?(?:(.*?)[ @])?\(?(.*?)\)?$/) ?? []
  return { functionName, place }
}

/** Returns what to log about a failure: where it was caught and, if a request failed, the request and its response. */
export function handleErrorStack(trace: Error, error?: unknown) {
  const { functionName, place } = callingFrame(trace)
  const failed = error instanceof RequestError ? error : undefined
  return {
    action: functionName,
    message: place,
    request: failed && { method: failed.config.method, address: failed.address },
    response: failed?.response && { status: failed.response.status }
  }
}

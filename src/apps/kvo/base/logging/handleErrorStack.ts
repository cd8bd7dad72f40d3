import { RequestError } from '../network/RequestError'

/** The frame of whoever called the function that made the trace. */
function callingFrame({ stack = '' }: Error) {
  const lines = stack.split('\n').filter(line => /:\d+/.test(line))
  const [, functionName, place] = lines[1]?.match(/^\s*(?:at )?(?:async )?(?:(.*?)[ @])?\(?(.*?)\)?$/) ?? []
  return { functionName, place }
}

/** What a log record tells of a failure: where it was caught and, for a request, what was asked and answered. */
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

import { blockedByCloudflare, ConnectionError, HTTPError, TimeoutError } from '@core/network/errors'
import { BuildProfile } from '@platform/build/BuildProfile'
import { settings } from '@platform/build/settings'
import { failureText } from './failureText'

/** Returns the ray ID of a request that the gateway has blocked. Undefined for all other failures. */
export const rayIdOf = (exception: unknown): string | undefined =>
  exception instanceof HTTPError && blockedByCloudflare(exception)
    ? (exception.response.headers.get('cf-ray') ?? undefined)
    : undefined

function supportAddress() {
  const { sg, my, th } = settings.customerCare.emails
  return BuildProfile.select({ singapore: sg, thailand: th, sembrio: settings.sembrioCare.email, default: my })
}

/**
 * Returns the text that tells an agent why something failed. `extraErrorReason` is only called for failures without a
 * text of their own.
 */
export function failureReason(
  exception: unknown,
  extraErrorReason?: (exception: unknown) => string | undefined
): string {
  if (exception instanceof ConnectionError || exception instanceof TimeoutError) {
    return failureText('connection')
  }
  if (rayIdOf(exception) !== undefined) {
    return failureText('blocked').replace('{address}', supportAddress())
  }
  return extraErrorReason?.(exception) || failureText('unexpected')
}

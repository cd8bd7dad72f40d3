import { contentValidatorUrl } from '../addresses/serviceUrls'
import { COUNTRY } from '../constants/build'
import { logFailure } from '../logging/logFailure'
import { NetworkService } from './NetworkService'
import { RequestError } from './RequestError'

/** Checks whether a text discriminates against people. Resolves to undefined if the service doesn't respond. */
export async function isDiscriminatory(value: string, key: string, locale: string): Promise<boolean | undefined> {
  try {
    const { contain } = await NetworkService.post<{ contain?: boolean }>(
      `/${COUNTRY}/contents/contains/wordLists/racist`,
      { data: { contents: [{ key, value }] } },
      null,
      contentValidatorUrl(locale)
    )
    return contain === true
  } catch (error) {
    logFailure('Error while validating field for rasist words', error)
    const response = error instanceof RequestError ? error.response?.data : undefined
    return (response as { statusCode?: number } | undefined)?.statusCode === 403 || undefined
  }
}

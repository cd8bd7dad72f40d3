/** Deletes this site's cookies, except for those that scripts can't see. */
export function clearCookies(): void {
  for (const cookie of document.cookie.split(';')) {
    const name = cookie.split('=')[0]!.trim()
    // biome-ignore lint/suspicious/noDocumentCookie: not every browser has `cookieStore`
    if (name) document.cookie = `${name}=; Path=/; Max-Age=0`
  }
}

/** Nothing to do: browsers delete session cookies themselves. */
export const endCookieSession = (): void => undefined
export const keepTemporaryCookies = () => (): void => undefined

/** Nothing to do: browsers manage the cookies of other sites themselves, and don't let pages set them. */
export const setTemporaryCookies = async (_address: string, _cookies: Record<string, string>): Promise<void> =>
  undefined

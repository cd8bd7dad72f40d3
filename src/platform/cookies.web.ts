/** Ends every cookie of this site that scripts can see; a browser lets nobody touch the others. */
export function clearCookies(): void {
  for (const cookie of document.cookie.split(';')) {
    const name = cookie.split('=')[0]!.trim()
    // biome-ignore lint/suspicious/noDocumentCookie: not every browser has the newer way
    if (name) document.cookie = `${name}=; Path=/; Max-Age=0`
  }
}

/** Browsers do so by themselves. */
export const endCookieSession = (): void => undefined
export const holdCookies = () => (): void => undefined

/** A browser keeps the cookies of other sites by itself, and lets nobody set them. */
export const lendCookies = async (_address: string, _cookies: Record<string, string>): Promise<void> => undefined

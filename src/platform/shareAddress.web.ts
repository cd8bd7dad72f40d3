import { clipboard } from './clipboard'
import type { SharedAddress } from './SharedAddress'

export async function shareAddress({ url, title, message }: SharedAddress): Promise<'shared' | 'copied'> {
  if (navigator.share) {
    try {
      await navigator.share(message ? { text: message, title } : { url, title })
      return 'shared'
    } catch (error) {
      // To put the sheet away is no failure, as on phones. Long after the press, it does not open.
      if (Object(error).name === 'AbortError') return 'shared'
    }
  }
  await clipboard.write(url)
  return 'copied'
}

import { clipboard } from '../device/clipboard'
import type { SharedAddress } from './SharedAddress'

export async function shareAddress({ url, title, message }: SharedAddress): Promise<'shared' | 'copied'> {
  if (navigator.share) {
    try {
      await navigator.share(message ? { text: message, title } : { url, title })
      return 'shared'
    } catch (error) {
      // Dismissing the share sheet isn't an error. If the sheet can't open because the press was too long ago, copy the
      // URL.
      if (Object(error).name === 'AbortError') return 'shared'
    }
  }
  await clipboard.write(url)
  return 'copied'
}

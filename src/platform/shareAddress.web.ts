import { clipboard } from './clipboard'
import type { SharedAddress } from './shareAddress'

export async function shareAddress({ url, title, message }: SharedAddress): Promise<'shared' | 'copied'> {
  if (navigator.share) {
    await navigator.share(message ? { text: message, title } : { url, title })
    return 'shared'
  }
  await clipboard.write(url)
  return 'copied'
}

import { clipboard } from './clipboard'
import type { SharedAddress } from './shareAddress'

export async function shareAddress({ url, title }: SharedAddress): Promise<'shared' | 'copied'> {
  if (navigator.share) {
    await navigator.share({ url, title })
    return 'shared'
  }
  await clipboard.write(url)
  return 'copied'
}

import type { LocalFile } from '../files/LocalFile'
import { shareFile } from '../files/shareFile'

export async function saveVideo(file: LocalFile): Promise<boolean> {
  await shareFile(file)
  return true
}

import type { LocalFile } from './LocalFile'
import { shareFile } from './shareFile'

export async function saveVideo(file: LocalFile): Promise<boolean> {
  await shareFile(file)
  return true
}

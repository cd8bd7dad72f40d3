import { removeFile } from '@platform/files/localFiles'
import { saveVideo } from '@platform/photos/saveVideo'
import { fetchVideo } from './fetchVideo'

/** Saves the video at a URL to the phone's library. */
export async function downloadFileToFileSystem(url: string, { fileName }: { fileName: string }): Promise<void> {
  const file = await fetchVideo(url, fileName)
  try {
    if (!(await saveVideo(file))) throw new Error('No permission to save videos to the photo library')
  } finally {
    await removeFile(file)
  }
}

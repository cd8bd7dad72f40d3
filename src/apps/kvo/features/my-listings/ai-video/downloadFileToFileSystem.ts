import { removeFile } from '@platform/localFiles'
import { saveVideo } from '@platform/saveVideo'
import { fetchVideo } from './fetchVideo'

/** Saves the video at a URL to the phone's library. */
export async function downloadFileToFileSystem(address: string, { fileName }: { fileName: string }): Promise<void> {
  const file = await fetchVideo(address, fileName)
  try {
    if (!(await saveVideo(file))) throw new Error('The agent lets nothing into the library')
  } finally {
    await removeFile(file)
  }
}

import { removeFile } from '@platform/localFiles'
import { saveVideo } from '@platform/saveVideo'
import { fetchVideo } from './fetchVideo'

/** Puts the film at the address into the phone's video library. */
export async function downloadFileToFileSystem(address: string, { fileName }: { fileName: string }): Promise<void> {
  const file = await fetchVideo(address, fileName)
  try {
    if (!(await saveVideo(file))) throw new Error('The agent lets nothing into the library')
  } finally {
    await removeFile(file)
  }
}

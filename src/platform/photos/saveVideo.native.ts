import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy'
import type { LocalFile } from '../files/LocalFile'
import { withCrashReport } from '../vendors/withCrashReport'

/** Saves a video to the phone's library, or to a browser's downloads. Resolves to false if the agent denies access. */
export const saveVideo = withCrashReport(async ({ uri }: LocalFile): Promise<boolean> => {
  // Write-only access is enough.
  const { granted } = await requestPermissionsAsync(true)
  if (granted) await saveToLibraryAsync(uri)
  return granted
})

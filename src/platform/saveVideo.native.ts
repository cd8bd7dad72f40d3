import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy'
import type { LocalFile } from './LocalFile'
import { reported } from './reported'

/** Puts a film into the phone's video library; in a browser, into the downloads. False when the agent forbids it. */
export const saveVideo = reported(async ({ uri }: LocalFile): Promise<boolean> => {
  // Only to add something, never to look at what is there.
  const { granted } = await requestPermissionsAsync(true)
  if (granted) await saveToLibraryAsync(uri)
  return granted
})

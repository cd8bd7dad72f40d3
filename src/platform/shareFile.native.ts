import { File } from 'expo-file-system'
import { Platform } from 'react-native'
import Share, { Social } from 'react-native-share'
import { DeeplinkWhatsapp, ExternalAppsConfig } from './chatApps'
import { storedFiles } from './clearFiles'
import type { FileContent } from './FileContent'
import type { LocalFile } from './LocalFile'
import { removeFile } from './localFiles'
import { reported } from './reported'
import { withoutFolders } from './withoutFolders'

/** Writes the file, in place of an older one of that name. It goes at the next start, or with the agent. */
export const storeFile = reported(async ({ name, type, content }: FileContent): Promise<LocalFile> => {
  const folder = storedFiles()
  folder.create({ intermediates: true, idempotent: true })
  const file = new File(folder, withoutFolders(name))
  file.write(content, { encoding: 'base64' })
  // A full Android phone stores as much of it as fits, and says nothing.
  if (typeof content !== 'string' && file.size !== content.length) {
    await removeFile(file)
    throw new Error('The phone has no room for the file')
  }
  return { uri: file.uri, name: withoutFolders(name), type }
})

/** Opens the share sheet. In a browser the file goes to the downloads. To dismiss the sheet is no failure. */
export const shareFile = reported(async ({ uri, name, type }: LocalFile): Promise<void> => {
  await Share.open({ url: uri, type, filename: name, failOnCancel: false })
})

/** Hands the file straight to WhatsApp, or opens its page in the store. iPhones offer it in the share sheet. */
export const shareFileOnWhatsApp = reported(async (file: LocalFile): Promise<void> => {
  // The library's own way there never answers.
  if (Platform.OS === 'ios') return shareFile(file)
  // Nor does it lead to the store: Android would offer other apps.
  const { isInstalled } = await Share.isPackageInstalled(ExternalAppsConfig.Whatsapp.playStoreAppId)
  if (!isInstalled) return DeeplinkWhatsapp.redirectToStore()
  const { uri, name, type } = file
  await Share.shareSingle({ social: Social.Whatsapp, url: uri, type, filename: name })
})

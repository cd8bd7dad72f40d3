import type { LocalFile } from '@platform/files/LocalFile'
import { removeFile } from '@platform/files/localFiles'
import { shareFile, shareFileOnWhatsApp } from '@platform/files/shareFile'
import { Platform } from 'react-native'
import { fetchVideo } from './fetchVideo'

export class VideoShareFile {
  #file?: LocalFile
  #isShared = false

  constructor(
    private readonly URL: string,
    private readonly fileName = 'aiVideo'
  ) {}

  async downloadVideo(): Promise<void> {
    this.#file ??= await fetchVideo(this.URL, this.fileName)
  }

  checkFileExists = (): boolean => this.#file !== undefined

  globalShare = () => this.#shareWith(shareFile)
  shareOnWhatsapp = () => this.#shareWith(shareFileOnWhatsApp)

  /** Deletes the file. On Android, shared files stay, because other apps may read them. The app removes them later. */
  async deleteFile(): Promise<void> {
    if (this.#isShared && Platform.OS === 'android') return
    const file = this.#file
    this.#file = undefined
    if (file) await removeFile(file)
  }

  /** Shares the file. Ignores errors, because closing the share sheet or not having WhatsApp isn't a failure. */
  async #shareWith(share: (file: LocalFile) => Promise<void>): Promise<void> {
    if (!this.#file) return
    this.#isShared = true
    await share(this.#file).catch(() => undefined)
  }
}

import type { LocalFile } from '@platform/LocalFile'
import { removeFile } from '@platform/localFiles'
import { shareFile, shareFileOnWhatsApp } from '@platform/shareFile'
import { Platform } from 'react-native'
import { fetchVideo } from './fetchVideo'

/** A film on its way to other apps. They are given the file itself. */
export class VideoShareFile {
  #file?: LocalFile
  #isHanded = false

  constructor(
    private readonly URL: string,
    private readonly fileName = 'aiVideo'
  ) {}

  async downloadVideo(): Promise<void> {
    this.#file ??= await fetchVideo(this.URL, this.fileName)
  }

  checkFileExists = (): boolean => this.#file !== undefined

  globalShare = () => this.#hand(shareFile)
  shareOnWhatsapp = () => this.#hand(shareFileOnWhatsApp)

  /** On Android, other apps go on reading it. It is removed with the app's leftovers. */
  async deleteFile(): Promise<void> {
    if (this.#isHanded && Platform.OS === 'android') return
    const file = this.#file
    this.#file = undefined
    if (file) await removeFile(file)
  }

  /** To give up a share sheet, or to have no WhatsApp, is no failure of the app. */
  async #hand(share: (file: LocalFile) => Promise<void>): Promise<void> {
    if (!this.#file) return
    this.#isHanded = true
    await share(this.#file).catch(() => undefined)
  }
}

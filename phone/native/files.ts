/*
 * Simulates the phone's file storage as a map from address to content and image size. The native
 * modules for the file system, the pickers and the image manipulator all work on that one map, so
 * a picked or edited file can be read back through any of them. New cache files get their address
 * from `store`, and a picker takes what is in `chosen` once `openPicker` has resolved. The
 * full-storage rules sit in `fittingPart`, which the writing functions of the modules call before
 * they store.
 */
import type { Platform } from '../builds'
import type { Engine, Globals } from '../Engine'
import { SharedObject } from './expoClasses'
import { fakeModule } from './fakeModule'

/** A file that the agent chooses in one of the phone's pickers. */
export interface PickedFile {
  name: string
  /** MIME type. */
  type: string
  content: Uint8Array
  width?: number
  height?: number
}

type Size = Pick<PickedFile, 'width' | 'height'>

const caches = { ios: 'file:///var/mobile/Caches/', android: 'file:///data/user/0/com.dorvelle.agent/cache/' }

/** Cache folder for images from the network. */
export const pictures = 'Pictures'

/** Last bytes of each format, by which a complete image is recognized. */
const pictureEnds = { jpg: Buffer.of(0xff, 0xd9), png: Buffer.of(0xae, 0x42, 0x60, 0x82) }

/** The phone's files. Images have no pixels: editing one copies its content, with the new size. */
export class Files {
  /** Files that the agent chooses next. If there are none, they cancel the picker. */
  chosen: PickedFile[] = []
  /** Files in the phone's photo library, newest first. */
  library: PickedFile[] = []
  /** Whether the storage is full. iOS then stores no new files, and Android truncates some without an error. */
  isFull = false
  /**
   * Keyed by complete address. There are no folder entries: a folder exists only as a prefix of
   * these keys. `library.ts` adds the photos of the library here, too.
   */
  readonly stored = new Map<string, { content: Uint8Array } & Size>()
  /** Called before a picker becomes visible. */
  openPicker = async (_name: string): Promise<void> => undefined
  /**
   * Shared by all folders and never reset, so two stored files can't get the same address, even
   * after one was deleted.
   */
  #count = 0

  constructor(readonly platform: Platform) {}

  /** Stores a file in the app's cache, in a subfolder if `folder` isn't empty. Returns its address. */
  store(folder: string, ending: string, content: Uint8Array, size: Size = {}): string {
    this.#count += 1
    const address = `${caches[this.platform]}${folder && `${folder}/`}${this.#count}.${ending}`
    this.stored.set(address, { content, ...size })
    return address
  }

  /**
   * For callers outside the app. It throws the host's `Error`, while `open` in `modules` throws
   * the engine's.
   */
  contentOf(address = ''): Uint8Array {
    const file = this.stored.get(address)
    if (!file) throw new Error(`There is no file ${address}`)
    return file.content
  }

  modules(engine: Engine): Globals {
    // Errors and byte arrays for the app are made with the engine's own constructors, so that
    // `instanceof` checks against those globals hold.
    const { Uint8Array: Bytes, Error: Failure } = engine.globals
    const { stored, platform } = this
    const cacheDirectory = caches[platform]
    const open = (address: string) => {
      const file = stored.get(address)
      if (!file) throw new Failure(`There is no file ${address}`)
      return file
    }
    // Empties `chosen` even if the limit is lower: with three files and a limit of 1, the first is
    // returned and the other two are dropped. A limit of 0 or `undefined` means no limit.
    const take = (limit: number) => this.chosen.splice(0).slice(0, limit || undefined)
    /** Returns the part of the content that still fits. */
    const fittingPart = (content: Uint8Array, isCutOff = false) => {
      // When the storage is full, only content marked `isCutOff` gets through, and only on
      // Android. Everything else throws before anything is stored.
      if (this.isFull && !(isCutOff && platform === 'android')) throw new Failure('There is no space left')
      // Of 102 bytes, the first 51 remain. `subarray` rounds an odd half down, so 5 bytes leave 2.
      return this.isFull ? content.subarray(0, content.length / 2) : content
    }
    const copy = (folder: string, { name, content, width, height }: PickedFile) =>
      this.store(folder, name.slice(name.lastIndexOf('.') + 1), fittingPart(content), { width, height })
    // Appends the format's last bytes before the content is cut. A truncated image therefore loses
    // them: 100 bytes plus the 2 of a JPEG end are cut to 51, and the image can be recognized as
    // incomplete.
    const draw = (folder: string, isPng: boolean, content: Uint8Array, { width, height }: Size) => {
      const ending = isPng ? 'png' : 'jpg'
      return this.store(folder, ending, fittingPart(Buffer.concat([content, pictureEnds[ending]]), true), {
        width,
        height
      })
    }

    class FileSystemFile extends SharedObject {
      readonly uri: string
      constructor(address: string) {
        super()
        this.uri = platform === 'ios' && address.startsWith('/') ? `file://${address}` : address
      }
      get exists() {
        return stored.has(this.uri)
      }
      get size() {
        return stored.get(this.uri)?.content.length ?? null
      }
      validatePath() {
        if (!this.uri.startsWith('file:///')) throw new Failure(`${this.uri} is not a file URL`)
      }
      bytes = async () => Bytes.from(open(this.uri).content)
      delete() {
        // Only checks that the file exists, so that deleting a missing file throws instead of
        // passing silently.
        open(this.uri)
        stored.delete(this.uri)
      }
      open() {
        // This is the outer `open`, not the method, which could only be reached through `this`.
        const { content } = open(this.uri)
        return {
          size: content.length,
          offset: 0,
          readBytes(length: number) {
            return Bytes.from(content.subarray(this.offset, this.offset + length))
          },
          close() {}
        }
      }
      write(content: string | Uint8Array, { encoding }: Globals = {}) {
        // `Buffer.from` copies binary content, so the stored file doesn't change if the app reuses
        // its array.
        const bytes = typeof content === 'string' ? Buffer.from(content, encoding ?? 'utf8') : Buffer.from(content)
        // Binary content is usually an image from the network.
        stored.set(this.uri, { content: fittingPart(bytes, typeof content !== 'string'), width: 400, height: 300 })
      }
    }
    class FileSystemDirectory extends SharedObject {
      constructor(readonly uri: string) {
        super()
      }
      validatePath() {}
      get exists() {
        // A folder exists as long as some file lies in it or below it, which is why `create` has
        // nothing to do.
        return [...stored.keys()].some(address => address.startsWith(`${this.uri}/`))
      }
      create() {}
      listAsRecords() {
        const folder = this.uri.replace(/\/$/, '')
        const files = [...stored.keys()].filter(address => address.slice(0, address.lastIndexOf('/')) === folder)
        return engine.copy(files.map(uri => ({ isDirectory: false, uri })))
      }
      delete() {
        // Unlike the listing, this reaches into subfolders. The added slash keeps a sibling such
        // as `Pictures2` when `Pictures` is deleted.
        for (const address of [...stored.keys()]) if (address.startsWith(`${this.uri}/`)) stored.delete(address)
      }
    }

    /** Changes only the size. */
    const manipulate = (address: string) => {
      // The working size, which successive crops narrow. The stored file keeps its own size.
      let { width = 0, height = 0 } = open(address)
      const context = {
        crop({ originX, originY, ...part }: Globals) {
          // Allows one pixel of excess. At a width of 400, an origin of 100.5 with a part 300 wide
          // ends at 400.5 and passes, while an origin of 102 ends at 402 and throws.
          if (originX + part.width > width + 1 || originY + part.height > height + 1) {
            throw new Failure('Invalid crop options have been passed')
          }
          ;({ width, height } = part as { width: number; height: number })
          return context
        },
        release() {},
        renderAsync: async () => ({
          width,
          height,
          release() {},
          saveAsync: async ({ format }: Globals) => {
            // Reads the source only now, so it must still exist when the app saves. Each save
            // stores a new file, as JPEG unless the format is `png`.
            const uri = draw('ImageManipulator', format === 'png', open(address).content, { width, height })
            return engine.copy({ uri, width, height })
          }
        })
      }
      return fakeModule(engine, 'ImageManipulatorContext', context)
    }

    return {
      FileSystem: { FileSystemFile, FileSystemDirectory, cacheDirectory, documentDirectory: 'file:///documents/' },
      ExponentImagePicker: {
        launchImageLibraryAsync: async ({ selectionLimit, allowsMultipleSelection, quality }: Globals) => {
          // The files are taken after this wait, so they can still be chosen while the picker is
          // opening.
          await this.openPicker('the photo picker')
          const assets = take(allowsMultipleSelection ? selectionLimit : 1)
            .map(this.#compatible)
            .map(file => {
              const { name, type, content, width = 0, height = 0 } = file
              const isVideo = type.startsWith('video/')
              // Videos and images at full quality keep their bytes and ending. Other images are
              // drawn anew, which turns all but PNG into `jpg` and, on a full Android phone,
              // truncates them where `copy` would throw.
              const uri =
                isVideo || quality === 1
                  ? copy('ImagePicker', file)
                  : draw('ImagePicker', type === 'image/png', content, file)
              const kind = isVideo ? 'video' : 'image'
              return { uri, fileName: name, mimeType: type, type: kind, width, height, fileSize: content.length }
            })
          return engine.copy(assets.length ? { canceled: false, assets } : { canceled: true, assets: null })
        }
      },
      ExpoDocumentPicker: {
        getDocumentAsync: async ({ multiple }: Globals) => {
          await this.openPicker('the file picker')
          // A limit of 0 makes `take` return all chosen files.
          const assets = take(multiple ? 0 : 1).map(file => ({
            uri: copy('DocumentPicker', file),
            mimeType: file.type,
            name: file.name,
            size: file.content.length
          }))
          return engine.copy(assets.length ? { canceled: false, assets } : { canceled: true, assets: null })
        }
      },
      ExpoImage: { clearDiskCache: async () => new FileSystemDirectory(cacheDirectory + pictures).delete() },
      ExpoImageManipulator: { manipulate }
    }
  }

  /** The module from which React Native reads the size of images. */
  imageLoader(engine: Engine): Globals {
    return {
      getSize: async (address: string) => {
        const { width, height } = this.stored.get(address) ?? {}
        // Catches unknown addresses as well as files stored without a size, such as a picked PDF.
        if (!width || !height) throw new engine.globals.Error(`${address} is not an image`)
        return engine.copy(this.platform === 'ios' ? [width, height] : { width, height })
      }
    }
  }

  /** On iOS, converts HEIC photos to JPEG, as the app requests. */
  #compatible = (file: PickedFile): PickedFile =>
    this.platform === 'ios' && file.type === 'image/heic'
      ? { ...file, name: file.name.replace(/heic$/i, 'jpg'), type: 'image/jpeg' }
      : file
}

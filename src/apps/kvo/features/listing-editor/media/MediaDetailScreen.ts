import { getEmbedAddress } from '@core/embedded-video/getEmbedAddress'
import { sectionUploads } from '@core/network/SectionUploads'
import { sendChange } from '@core/network/sendChange'
import { randomHex } from '@platform/device/randomHex'
import { confirmBeforeUnload } from '@platform/navigation/confirmBeforeUnload'
import { action, computed, makeObservable, observable, runInAction } from 'mobx'
import { isSG } from '../../../base/constants/build'
import type { MediaClass } from '../../../base/constants/media'
import { logFailure } from '../../../base/logging/logFailure'
import { createAgentCheck } from '../../../base/network/createAgentCheck'
import { discardResponses, runRequest } from '../../../base/network/runRequest'
import { stores } from '../../../base/network/stores'
import { fetchProject } from '../../../stores/projects/fetchProject'
import { DataScreen } from '../model/DataScreen'
import type { Editor } from '../model/Editor'
import { SaveErrorText, UnclearOutcomeError } from '../model/failures'
import { getMediaFieldName } from '../model/mediaOf'
import type { Screen } from '../model/Screen'
import type { FloorPlanRecord, ListingRecord, MediaRecord } from '../record/ListingRecord'
import { createModerationLookup } from './createModerationLookup'
import { filterOurLibraryFloorPlan } from './filterOurLibraryFloorPlan'
import { isUploaded, mediaKinds, type UploadedClass } from './mediaKinds'
import { type ModerationResult, mediaRequests } from './mediaRequests'
import type { PickedFiles, Queue, QueueEntry } from './QueueEntry'
import { retryUntilRead } from './retryUntilRead'
import { type UploadOptions, uploadMediaFile } from './uploadMediaFile'

/**
 * Media IDs from before the first attempt to embed a link, by link and listing. If the response is lost, a new ID shows
 * that the request succeeded.
 */
const mediaBeforeEmbed = new Map<string, ReadonlySet<number>>()

/** Returns the URL in a link or an embed code, so that both can be compared. */
function embeddedUrlOf(linkOrCode = ''): string {
  const address = getEmbedAddress(linkOrCode) ?? linkOrCode.trim()
  return getEmbedAddress(address) ?? address
}

/** The media step. Photos, floor plans, videos and tours are uploaded immediately, not with the next save. */
export class MediaDetailScreen extends DataScreen {
  // Uploads in progress or waiting. Replace these maps instead of mutating them, or observers won't notice the change.
  photosForUpload: Queue = new Map()
  floorplansForUpload: Queue = new Map()
  videosForUpload: Queue = new Map()
  virtualToursForUpload: Queue = new Map()
  /** The last upload of each file, by media class and listing. All visits to a listing share them. */
  private readonly uploadsBySection = new Map<string, Map<string, Promise<void>>>()

  ourLibraryPhotos: ReadonlyMap<number, MediaRecord> = new Map()
  isOurLibraryPhotosLoading = false
  hasOurLibraryPhotosFailed = false
  allLibraryFloorPlan: ReadonlyMap<number, FloorPlanRecord> = new Map()
  isOurLibraryFloorPlanLoading = false
  hasOurLibraryFloorPlanFailed = false
  private libraryPropertyId: number | string | null | undefined = undefined

  moderationStatus: readonly ModerationResult[] = []
  readonly fetchModerationStatus = createModerationLookup(mediaIds => this.readModeration(mediaIds))

  constructor(editor: Editor, step: Screen) {
    super(editor, step)
    makeObservable(this, {
      photosForUpload: observable.ref,
      floorplansForUpload: observable.ref,
      videosForUpload: observable.ref,
      virtualToursForUpload: observable.ref,
      ourLibraryPhotos: observable.ref,
      isOurLibraryPhotosLoading: observable,
      hasOurLibraryPhotosFailed: observable,
      allLibraryFloorPlan: observable.ref,
      isOurLibraryFloorPlanLoading: observable,
      hasOurLibraryFloorPlanFailed: observable,
      ourLibraryFloorPlan: computed,
      moderationStatus: observable.ref,
      setMedia: action,
      removeMediaFromUploadQueue: action,
      dismiss: action
    })
  }

  get requests() {
    return mediaRequests(this.appStateStore.locale)
  }

  // Queues of files to upload

  getMedia(mediaClass: MediaClass): Queue {
    return isUploaded(mediaClass) ? this[mediaKinds[mediaClass].queue] : this.photosForUpload
  }

  setMedia(mediaClass: MediaClass, entries: Queue): void {
    if (!isUploaded(mediaClass)) return
    const { queue } = mediaKinds[mediaClass]
    const added = [...entries].map(([id, entry]) => [id, observable(entry)] as const)
    this[queue] = new Map([...this[queue], ...added])
  }

  removeMediaFromUploadQueue(entry: QueueEntry | string, mediaClass: MediaClass): void {
    if (!isUploaded(mediaClass)) return
    const { queue } = mediaKinds[mediaClass]
    const left = new Map(this[queue])
    left.delete(typeof entry === 'string' ? entry : entry.id)
    this[queue] = left
  }

  // Uploading files and adding links

  /** Uploads files to a listing. The uploads continue if the agent closes the listing. */
  async uploadMedia(files: PickedFiles, options: UploadOptions): Promise<void> {
    const { session, originalListing } = options.target ?? this.editor
    const owner = { id: originalListing.id, statusCode: originalListing.statusCode }
    const shown = originalListing.media?.[getMediaFieldName(options.mediaClass)] ?? []
    const userId = String(this.editor.authStore.data?.user.agentId)
    const isSameAgent = createAgentCheck()
    const section = `${options.mediaClass} of ${owner.id}`
    const uploads = sectionUploads(stores(), section)
    const uploadsByFile = this.uploadsBySection.get(section) ?? new Map<string, Promise<void>>()
    this.uploadsBySection.set(section, uploadsByFile)
    const send = (chosen: PickedFiles): Promise<void>[] => {
      if (!isSameAgent()) return []
      // Skip files that are already in the queue, because the agent pressed them twice or chose them again before a
      // retry.
      const waiting = session.isClosed ? undefined : this.getMedia(options.mediaClass)
      const added = new Map([...chosen].filter(([id]) => !waiting?.has(id)))
      if (!session.isClosed) this.setMedia(options.mediaClass, added)
      const running = [...added.values()].map(file => {
        const retry = () => void send(new Map([[file.id, file]]))
        // If the agent has added the file before, wait for all uploads. Only then can we tell whether it has arrived.
        const earlier = uploadsByFile.has(file.id) ? uploadsByFile.values() : []
        const before = Promise.all([session.lastUploads.get(options.mediaClass), ...earlier])
        const formerId = uploads.idOf(file.id)
        const params = { ...options, session, owner, uploads, shown, formerId, userId, isSameAgent, retry }
        const upload = before.then(() => uploadMediaFile(this, file, params))
        session.lastUploads.set(options.mediaClass, upload)
        uploadsByFile.set(file.id, upload)
        return upload
      })
      // Reloading the page would lose the files.
      const stopConfirming = confirmBeforeUnload(isSameAgent)
      void Promise.allSettled(running).then(stopConfirming)
      return running
    }
    await Promise.all(send(files))
  }

  /** Adds a video or virtual tour by its link. Rejects if the server hasn't accepted it. */
  async embedMedia(link: string, mediaClass: UploadedClass): Promise<void> {
    const { editor } = this
    const { session, originalListing, authStore } = editor
    const placeholder = { id: randomHex() }
    this.setMedia(mediaClass, new Map([[placeholder.id, placeholder]]))
    const medium = {
      mediaClass,
      mediaType: mediaKinds[mediaClass].mediaType,
      ownerId: String(originalListing.id),
      userId: String(authStore.data?.user.agentId)
    }
    const name = getMediaFieldName(mediaClass)
    const read = () => session.enqueue(() => editor.refreshMedia())
    const once = `${link} for ${medium.ownerId}`
    // Compare with the media from before the first attempt. If a response was lost, the current media may already
    // include the video.
    const known = mediaBeforeEmbed.get(once) ?? new Set(editor.listing.media?.[name]?.map(({ id }) => id))
    mediaBeforeEmbed.set(once, known)
    const isAdded = ({ id, embed_html: code }: MediaRecord) =>
      !known.has(id) && embeddedUrlOf(code) === embeddedUrlOf(link)
    const isDone = async () => (await read())?.media?.[name]?.some(isAdded)
    const end = () => this.removeMediaFromUploadQueue(placeholder, mediaClass)
    const settled = await sendChange({ send: () => this.requests.embed(medium, link), isDone, once })
    if (settled.outcome !== 'unknown') mediaBeforeEmbed.delete(once)
    if (settled.outcome !== 'done') {
      if (settled.error) logFailure('Error while embeding media', settled.error)
      if (!session.isClosed) end()
      if (settled.outcome === 'refused') throw settled.error
      editor.refreshMediaLater()
      throw new UnclearOutcomeError(SaveErrorText.Unknown)
    }
    void retryUntilRead(session, read).then(() => !session.isClosed && end())
  }

  // Deleting media

  /** Resolves to whether the media item is deleted, or to undefined if that isn't known yet. */
  async deleteMedia(mediaId: number, mediaClass: MediaClass, isRefetched = false): Promise<boolean | undefined> {
    const { editor } = this
    const { session } = editor
    const name = getMediaFieldName(mediaClass)
    const remove = async () => {
      const isDone = async () => {
        const fetched = name && (await editor.refreshMedia())
        return fetched ? !fetched.media?.[name]?.some(({ id }) => id === mediaId) : undefined
      }
      const settled = await sendChange({ send: () => this.requests.remove(mediaId), isDone, isDeletion: true })
      if (settled.outcome === 'refused') throw settled.error
      if (settled.outcome === 'unknown') {
        editor.refreshMediaLater()
        throw new UnclearOutcomeError(SaveErrorText.Unknown)
      }
      if (session.isClosed) return
      editor.removeMediaFromListingObject(mediaId, mediaClass)
      if (isRefetched) await editor.refreshMedia(false)
    }
    try {
      await editor.withLoader(session.enqueue(remove))
      return true
    } catch (error) {
      logFailure('Error while deleting media', error)
      return session.isClosed || (error instanceof UnclearOutcomeError ? undefined : false)
    }
  }

  // The project's library of photos and floor plans

  /** Clears the loaded library when the listing moves to another project. */
  private enterLibrary(propertyId: number | string | null | undefined) {
    if (propertyId === this.libraryPropertyId) return
    this.libraryPropertyId = propertyId
    discardResponses(this, 'ourLibraryPhotos')
    discardResponses(this, 'allLibraryFloorPlan')
    runInAction(() => {
      this.ourLibraryPhotos = new Map()
      this.allLibraryFloorPlan = new Map()
      this.isOurLibraryPhotosLoading = false
      this.isOurLibraryFloorPlanLoading = false
      this.hasOurLibraryPhotosFailed = false
      this.hasOurLibraryFloorPlanFailed = false
    })
  }

  async fetchLibraryMedia({ property }: ListingRecord, mediaClass: MediaClass): Promise<void> {
    const { id } = property ?? {}
    this.enterLibrary(id)
    if (!id) return
    await runRequest({
      target: [this, 'ourLibraryPhotos'],
      send: () => this.requests.fetchLibrary(id, mediaClass),
      write: photos => {
        this.ourLibraryPhotos = new Map(photos.map(photo => [photo.id, photo]))
        this.hasOurLibraryPhotosFailed = false
      },
      writeFailure: () => {
        this.hasOurLibraryPhotosFailed = true
      },
      loading: isLoading => {
        this.isOurLibraryPhotosLoading = isLoading
      },
      log: 'Error while fetching library media'
    })
  }

  async fetchLibraryFloorPlan(propertyId: number | string | null | undefined): Promise<void> {
    this.enterLibrary(propertyId)
    if (!isSG || !propertyId) return
    await runRequest({
      target: [this, 'allLibraryFloorPlan'],
      send: () => fetchProject(propertyId, this.appStateStore.locale),
      write: ({ unit_types = [] }) => {
        const plans = unit_types.flatMap(({ media, name, bed, bath, floor_area, land_area }) =>
          (media?.floorplans ?? []).map(plan => ({ ...plan, name, bed, bath, floor_area, land_area }))
        )
        this.allLibraryFloorPlan = new Map(plans.map(plan => [plan.id, plan]))
        this.hasOurLibraryFloorPlanFailed = false
      },
      writeFailure: () => {
        this.hasOurLibraryFloorPlanFailed = true
      },
      loading: isLoading => {
        this.isOurLibraryFloorPlanLoading = isLoading
      },
      log: 'Error while fetching library floor plan'
    })
  }

  /** Floor plans in the project's library that fit the listing's bedrooms and bathrooms. */
  get ourLibraryFloorPlan(): ReadonlyMap<number, FloorPlanRecord> {
    return filterOurLibraryFloorPlan(this.editor.listing, this.allLibraryFloorPlan)
  }

  // Moderation results of photos

  private async readModeration(mediaIds: number[]): Promise<ModerationResult[]> {
    const { editor } = this
    const { session } = editor
    const results = await this.requests.fetchModeration(mediaIds)
    if (session.isClosed) return results
    runInAction(() => {
      const others = this.moderationStatus.filter(({ mediaId }) => !mediaIds.includes(mediaId))
      this.moderationStatus = [...others, ...results]
    })
    return results
  }

  override dismiss(): void {
    super.dismiss()
    discardResponses(this)
    this.enterLibrary(undefined)
    this.fetchModerationStatus.reset()
    this.photosForUpload = new Map()
    this.floorplansForUpload = new Map()
    this.videosForUpload = new Map()
    this.virtualToursForUpload = new Map()
    this.moderationStatus = []
  }
}

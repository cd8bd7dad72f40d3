import { iframeOf } from '@core/embedded-video/iframeOf'
import type { AgentMediaForm } from '@service/media/MediaUpload'
import { MediaClasses, MediaTypes, StatusCodes } from '@service/media/mediaCodes'
import { fileToUpload, parseFileInfo } from '../../parts/pickedFiles'
import type { NewVideo } from '../preview-state/videoPreviewAtoms'
import type { CoverCrop } from '../saving/coverUseCases'

/** Local URIs of a new photo. */
interface NewPhoto {
  originalFile: { url: string }
  /** The cropped photo, which buyers see. */
  modifiedFile?: { url: string }
}

const ownerFields = (agentId: string) => ({ ownerId: agentId, userId: Number(agentId), statusCode: StatusCodes.Act })

export const buildUploadParams = ({ originalFile, modifiedFile }: NewPhoto, agentId: string): AgentMediaForm => ({
  ...ownerFields(agentId),
  mediaType: MediaTypes.Image,
  mediaClass: MediaClasses.Abgph,
  caption: parseFileInfo(originalFile.url).fileName,
  mediaFile: fileToUpload(originalFile.url),
  ...(modifiedFile && { modifiedFile: fileToUpload(modifiedFile.url) })
})

/** Returns the upload form for a video. A linked video has no file. */
export const buildVideoParams = ({ mediaUrl, mimeType }: NewVideo, agentId: string): AgentMediaForm => ({
  ...ownerFields(agentId),
  mediaType: MediaTypes.Movie,
  mediaClass: MediaClasses.Abvid,
  ...(mimeType
    ? { caption: parseFileInfo(mediaUrl).fileName, mediaFile: fileToUpload(mediaUrl, MediaTypes.Movie) }
    : { caption: '', videoEmbedHtml: iframeOf(mediaUrl) })
})

/** Returns the request for a new crop of a stored photo. */
export const buildCropParams = (mediaId: number, croppedUri: string, agentId: string): CoverCrop => ({
  mediaId: String(mediaId),
  cropRequest: { modifiedFile: fileToUpload(croppedUri), agentId }
})

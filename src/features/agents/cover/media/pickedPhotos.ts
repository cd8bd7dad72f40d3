import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { fileSize } from '@platform/files/localFiles'
import type { PickedMedia } from '@platform/photos/photoLibrary'
import { MediaTypes } from '@service/media/mediaCodes'
import { pickedFileExtension } from '../../parts/pickedFiles'
import { bgMediaConfig, isMimeAllowed, MAX_FILE_SIZE_BYTES, SUPPORTED_IMAGE_TYPES } from './bgMediaConfig'

export type PickedAsset = Pick<PickedMedia, 'uri' | 'mimeType' | 'fileSize'>

/** Resolves to the size in bytes, or 0 if it is unknown. */
export const sizeOf = async ({ uri, fileSize: size }: PickedAsset): Promise<number> =>
  size || (await fileSize({ uri }).catch(() => 0))

export const hasUnsupportedImageType = (assets: readonly PickedAsset[]): boolean =>
  assets.some(({ uri }) => !SUPPORTED_IMAGE_TYPES.includes(pickedFileExtension(uri)))

/** Leaves out files that are too large or aren't photos. */
export async function filterAssetsBySize<Asset extends PickedAsset>(assets: readonly Asset[]) {
  const validAssets: Asset[] = []
  for (const asset of assets) {
    const isPhoto = isMimeAllowed(asset.mimeType, bgMediaConfig.photo.acceptedMimePrefixes)
    if (isPhoto && (await sizeOf(asset)) <= MAX_FILE_SIZE_BYTES) validAssets.push(asset)
  }
  return { validAssets, invalidCount: assets.length - validAssets.length }
}

/** Converts picked photos to cover media. */
export function mapAssetsToFeatureImages(assets: readonly PickedAsset[]): CoverMedia[] {
  const now = Date.now()
  return assets.map(({ uri, mimeType = '' }, index) => ({
    agentId: 0,
    id: now + index,
    mediaId: now + index,
    isPrimary: index === 0 ? 1 : 0,
    mediaClass: 'image',
    mediaType: MediaTypes.Image,
    mediaUrl: uri,
    originalFileUrl: uri,
    thumbnail: uri,
    mimeType,
    sortOrder: index
  }))
}

import type { GalleryState } from '../../store/states'

/** Whether files are being uploaded, or the phone is still preparing files that the agent has picked. */
export const hasUploads = ({ selections, uploading }: GalleryState): boolean =>
  selections > 0 || Object.values(uploading).some(files => files > 0)

import type { LocalFile } from '../files/LocalFile'

/** Browsers already return photos in formats that the services accept. */
export const imageConvert = async (file: LocalFile): Promise<LocalFile> => file

import type { LocalFile } from './LocalFile'

/** Browsers hand photos over in formats that the services take. */
export const imageConvert = async (file: LocalFile): Promise<LocalFile> => file

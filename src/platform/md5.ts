import { md5 as digest } from 'js-md5'

/** Returns the MD5 digest, which browsers can't compute themselves. */
export const md5 = (bytes: Uint8Array): Uint8Array => new Uint8Array(digest.arrayBuffer(bytes))

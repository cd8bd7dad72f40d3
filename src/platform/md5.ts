import { md5 as digest } from 'js-md5'

/** The MD5 digest of these bytes, which browsers do not work out themselves. */
export const md5 = (bytes: Uint8Array): Uint8Array => new Uint8Array(digest.arrayBuffer(bytes))

/** 32 random digits, for identifiers and keys. Browsers make UUIDs only on pages with a safe address. */
export const randomHex = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => byte.toString(16).padStart(2, '0')).join('')

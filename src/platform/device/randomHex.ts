import { getRandomValues } from 'expo-crypto'

/** Returns 32 random hex digits, for IDs and keys. `crypto.randomUUID` is missing on insecure pages. */
export const randomHex = () =>
  Array.from(getRandomValues(new Uint8Array(16)), byte => byte.toString(16).padStart(2, '0')).join('')

import type { LocalFile } from '@platform/files/LocalFile'
import { storeFile } from '@platform/files/shareFile'
import { readBytes } from '@platform/network/readBody'
import { AgentSignedOutError } from './createAgentCheck'

/** In milliseconds. */
const timeout = 60_000

const types = { csv: 'text/csv', pdf: 'application/pdf' }

/** Fetches a file from a public URL, and resolves to its content and MIME type. */
export async function fetchFile(address: string) {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), timeout)
  try {
    const response = await fetch(address, { signal: controller.signal })
    if (response.status !== 200) throw new Error(`Download failed with status code: ${response.status}`)
    const content = await readBytes(response)
    return { content, type: response.headers.get('content-type')?.split(';')[0] ?? '' }
  } finally {
    clearTimeout(timer)
  }
}

/**
 * Downloads a file that a service has generated, and stores it under a name with the current time. Throws if the agent
 * has signed out in the meantime.
 */
export async function downloadFile(
  address: string,
  name: string,
  extension: keyof typeof types,
  isSameAgent = () => true
): Promise<LocalFile> {
  const { content } = await fetchFile(address)
  if (!isSameAgent()) throw new AgentSignedOutError()
  const time = new Date().toISOString().replace(/[:.]/g, '-')
  return storeFile({ name: `${name}_${time}.${extension}`, type: types[extension], content })
}

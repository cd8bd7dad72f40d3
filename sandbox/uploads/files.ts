import { createPerWorld } from '../createPerWorld'
import type { World } from '../data/World'

/** Files that agents have uploaded, kept as long as the sandbox runs. */
const files = createPerWorld(() => new Map<string, File>())

const extensions: Record<string, string> = { 'image/jpeg': 'jpg', 'image/svg+xml': 'svg', 'video/quicktime': 'mov' }

/** Stores a file, and returns its URL. */
export function storeFile(world: World, file: File): string {
  const extension = extensions[file.type] ?? file.type.split('/')[1]
  const name = `${files(world).size + 1}/${file.name.replace(/\.\w+$/, '').replace(/[^\w-]+/g, '-')}.${extension}`
  files(world).set(name, file)
  return `${world.address}/media/files/${name}`
}

export const storedFile = (world: World, name: string): File | undefined => files(world).get(name)

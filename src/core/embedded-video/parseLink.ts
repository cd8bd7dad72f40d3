export function parseLink(link: string): URL | undefined {
  try {
    return new URL(link)
  } catch {
    return undefined
  }
}

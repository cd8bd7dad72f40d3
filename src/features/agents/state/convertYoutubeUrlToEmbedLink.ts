const video = /(?:youtube\.com|youtu\.be)\/(?:watch\?v=|embed\/|v\/|shorts\/|live\/)?([\w-]{11})/

function isYoutube(address: string) {
  try {
    return /youtube\.com|youtu\.be/.test(new URL(address).hostname)
  } catch {
    return false
  }
}

/**
 * Returns the player's URL for a YouTube video, or undefined if the link has no video ID. Other links stay the same.
 */
export function convertYoutubeUrlToEmbedLink(address: string): string | undefined {
  if (!isYoutube(address)) return address
  const id = video.exec(address)?.[1]
  return id && `https://www.youtube.com/embed/${id}`
}

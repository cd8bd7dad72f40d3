const video = /(?:youtube\.com|youtu\.be)\/(?:watch\?v=|embed\/|v\/|shorts\/|live\/)?([\w-]{11})/

function isYoutube(url: string) {
  try {
    return /youtube\.com|youtu\.be/.test(new URL(url).hostname)
  } catch {
    return false
  }
}

/**
 * Returns the player's URL for a YouTube video, or undefined if the link has no video ID. Other links stay the same.
 */
export function convertYoutubeUrlToEmbedLink(url: string): string | undefined {
  if (!isYoutube(url)) return url
  const id = video.exec(url)?.[1]
  return id && `https://www.youtube.com/embed/${id}`
}

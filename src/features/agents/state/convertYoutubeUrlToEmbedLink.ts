const video = /(?:youtube\.com|youtu\.be)\/(?:watch\?v=|embed\/|v\/|shorts\/|live\/)?([\w-]{11})/

function isYoutube(address: string) {
  try {
    return /youtube\.com|youtu\.be/.test(new URL(address).hostname)
  } catch {
    return false
  }
}

/** The address of the player for a YouTube video, and none when it cannot be told which one. Others stay as they are. */
export function convertYoutubeUrlToEmbedLink(address: string): string | undefined {
  if (!isYoutube(address)) return address
  const id = video.exec(address)?.[1]
  return id && `https://www.youtube.com/embed/${id}`
}

export function EmbedVideosGuideScreen() {
  return null
}

export function EmbedVideoScreen() {
  return null
}

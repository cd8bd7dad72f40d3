/** An iframe of our own that shows this address and nothing else. */
export function iframeOf(address: string): string {
  const source = address.replaceAll('&', '&amp;').replaceAll('"', '&quot;')
  return `<iframe src="${source}" frameborder="0" allow="encrypted-media; fullscreen" allowfullscreen></iframe>`
}

/** Returns the HTML of an iframe that shows a URL. */
export function iframeOf(address: string): string {
  const source = address.replaceAll('&', '&amp;').replaceAll('"', '&quot;')
  return `<iframe src="${source}" frameborder="0" allow="encrypted-media; fullscreen" allowfullscreen></iframe>`
}

/** A site's storage in a browser, as scripts see it. */
export class BrowserStorage {
  [name: string]: unknown
  getItem(name: string) {
    return (this[name] as string) ?? null
  }
  setItem(name: string, value: string) {
    this[name] = value
  }
  removeItem(name: string) {
    delete this[name]
  }
}

/** Simulates the `localStorage` of a site. */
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

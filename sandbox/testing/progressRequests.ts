/** Mock of `XMLHttpRequest` for uploads. Reports a quarter of the upload as sent before the response arrives. */
class Request {
  upload: { onprogress?: (event: object) => void } = {}
  onload?: () => void
  onerror?: () => void
  onabort?: () => void
  onloadend?: () => void
  status = 0
  responseText = ''
  private requestArgs: [string, RequestInit & { headers: Headers }] = ['', { headers: new Headers() }]

  open(method: string, url: string) {
    this.requestArgs = [url, { method, headers: new Headers() }]
  }
  setRequestHeader = (name: string, value: string) => this.requestArgs[1].headers.set(name, value)
  getAllResponseHeaders = () => 'etag: v7\r\n'
  abort() {
    this.onabort?.()
    this.onloadend?.()
  }
  async send(body: FormData) {
    this.upload.onprogress?.({ loaded: 1, total: 4 })
    try {
      const response = await fetch(this.requestArgs[0], { ...this.requestArgs[1], body })
      this.status = response.status
      this.responseText = await response.text()
      this.onload?.()
    } catch {
      this.onerror?.()
    }
    this.onloadend?.()
  }
}

/** Lets the tests in a file send requests that report their progress. */
export function sendWithProgress(): void {
  const original = globalThis.XMLHttpRequest
  beforeAll(() => void Object.assign(globalThis, { XMLHttpRequest: Request }))
  afterAll(() => void Object.assign(globalThis, { XMLHttpRequest: original }))
}

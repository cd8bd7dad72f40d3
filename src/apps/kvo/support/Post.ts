/** Sends a body to a path of a service, as `NetworkService.post` does. */
export type Post = (
  path: string,
  request: { data: unknown },
  options: { headers: Record<string, string> },
  baseAddress?: string,
  version?: string
) => Promise<unknown>

export const jsonHeaders = { 'Content-Type': 'application/json' }

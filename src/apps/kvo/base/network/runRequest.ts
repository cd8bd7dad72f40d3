import { runInAction } from 'mobx'
import { logFailure } from '../logging/logFailure'
import { createAgentCheck } from './createAgentCheck'
import { stores } from './stores'

type RequestTarget = readonly [store: object, ...names: (string | number)[]]

/** A request for a store, and what to do with its response. */
export interface StoreRequest<T> {
  /**
   * The part of the store that the response is for, such as `[this, 'searchData']`. Only the latest request for the
   * same part is written. By default, requests don't affect each other.
   */
  target?: RequestTarget
  /**
   * Sends the request. Send follow-up requests in `onSuccess`: from here, they could go out in the name of another
   * agent who has signed in meanwhile.
   */
  send: () => Promise<T>
  /** Writes the response to the store. If this throws, the request has failed. */
  write?: (response: T) => unknown
  /** Writes a failure to the store. */
  writeFailure?: (error: unknown) => void
  /** Called with `true` at once, and with `false` along with the result. */
  loading?: (isLoading: boolean) => void
  /** Shows the global loader until the request has finished. */
  showsLoader?: boolean
  /** Log message for a failure, such as "Error while fetching profile". Without one, nothing is logged. */
  log?: string
  /** Also logs a failure because the phone is offline. */
  logsOffline?: boolean
  onSuccess?: (response: T) => unknown
  onFailure?: (error: unknown) => unknown
  /** For requests that don't depend on the agent. They go on after a sign-out. */
  ignoresSignOut?: boolean
}

/**
 * Sends a request for a store. The response is only written if no newer request for the same part of the store has been
 * sent and the same agent is still signed in. Callbacks of a stale response still run, because screens hide their
 * loaders in them. After a sign-out, nothing runs. Resolves to whether a response was written.
 */
export function runRequest<T>(request: StoreRequest<T>): Promise<boolean> {
  // Create the trace here, because an `async` function doesn't know its caller on phones. Read it only after a failure:
  // that is slow.
  return execute(request, new Error())
}

async function execute<T>(request: StoreRequest<T>, trace: Error): Promise<boolean> {
  const { target, send, write, writeFailure, loading, showsLoader, log, onSuccess, onFailure, ignoresSignOut } = request
  const isSameAgent = ignoresSignOut ? () => true : createAgentCheck()
  const { isLatest, end } = target ? trackLatest(target) : untracked
  const hideLoader = showsLoader ? showLoader(isSameAgent) : undefined
  if (loading) runInAction(() => loading(true))

  const finish = (writeResult: () => void) =>
    runInAction(() => {
      hideLoader?.()
      if (!isLatest()) return
      writeResult()
      loading?.(false)
      end()
    })

  const abandon = () => {
    hideLoader?.()
    return false
  }

  let response: T
  let isWritten = false
  try {
    response = await send()
    if (!isSameAgent()) return abandon()
    finish(() => {
      write?.(response)
      isWritten = true
    })
  } catch (error) {
    if (!isSameAgent()) return abandon()
    if (log) logFailure(log, error, { trace, evenOffline: request.logsOffline })
    finish(() => writeFailure?.(error))
    await onFailure?.(error)
    return false
  }
  await onSuccess?.(response)
  return isWritten
}

/** Like `runRequest`, but resolves to the response, or to undefined after a failure or a sign-out. */
export function fetchResult<T>(request: StoreRequest<T>): Promise<T | undefined> {
  let found: T | undefined
  const onSuccess = (response: T) => {
    found = response
  }
  return execute({ ...request, onSuccess }, new Error()).then(() => found)
}

/** Shows the global loader until all of the work has finished, not only one of its requests. */
export async function withLoader<T>(work: () => Promise<T>): Promise<T> {
  const hideLoader = showLoader(createAgentCheck())
  try {
    return await work()
  } finally {
    runInAction(hideLoader)
  }
}

/** Ignores pending responses for a part of a store, or for the whole store. */
export function discardResponses(...[store, ...names]: RequestTarget): void {
  if (names.length === 0) latestRequests.delete(store)
  else latestRequests.get(store)?.delete(keyOf(names))
}

const latestRequests = new WeakMap<object, Map<string, object>>()
const keyOf = (names: readonly (string | number)[]) => names.join('/')
const untracked = { isLatest: () => true, end: () => {} }

function trackLatest([store, ...names]: RequestTarget) {
  const key = keyOf(names)
  const requestKey = {}
  const latestKeys = latestRequests.get(store) ?? new Map<string, object>()
  latestRequests.set(store, latestKeys.set(key, requestKey))
  const isLatest = () => latestRequests.get(store)?.get(key) === requestKey
  return { isLatest, end: () => void latestKeys.delete(key) }
}

/** Running requests that show the global loader, each with a check that its agent is still signed in. */
const loaderOwners = new Map<object, () => boolean>()

/** Shows the global loader. The returned function hides it if no other request of the agent needs it. */
function showLoader(isSameAgent: () => boolean): () => void {
  const { appState } = stores()
  const requestKey = {}
  loaderOwners.set(requestKey, isSameAgent)
  runInAction(() => {
    appState.isLoading = true
  })
  return () => {
    loaderOwners.delete(requestKey)
    if (isSameAgent() && ![...loaderOwners.values()].some(isActive => isActive())) appState.isLoading = false
  }
}

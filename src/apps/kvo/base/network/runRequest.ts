import { runInAction } from 'mobx'
import { logFailure } from '../logging/logFailure'
import { createAgentCheck } from './createAgentCheck'
import { stores } from './stores'

type RequestTarget = readonly [store: object, ...names: (string | number)[]]

/** A request whose response updates a store, and how to handle that response. */
export interface StoreRequest<T> {
  /**
   * Part of the store that the response is for, such as `[this, 'searchData']`. Only the response to the latest request
   * for this part is written. Without a target, all responses are written.
   */
  target?: RequestTarget
  /**
   * Sends the request. Send follow-up requests in `onSuccess`, which isn't called after a sign-out. From here, they
   * could use the token of the next agent.
   */
  send: () => Promise<T>
  /** Writes the response to the store. If this throws, the request has failed. */
  write?: (response: T) => unknown
  /** Writes a failure to the store. */
  writeFailure?: (error: unknown) => void
  /** Called with `true` when the request starts, and with `false` in the MobX action that writes its result. */
  loading?: (isLoading: boolean) => void
  /** Shows the global loader until the request has finished. */
  showsLoader?: boolean
  /** Log message for a failure, such as "Error while fetching profile". Without one, nothing is logged. */
  log?: string
  /** Also logs failures that are only due to the phone being offline. */
  logsOffline?: boolean
  onSuccess?: (response: T) => unknown
  onFailure?: (error: unknown) => unknown
  /** Keeps the request running after a sign-out, because it doesn't depend on the agent. */
  ignoresSignOut?: boolean
}

/**
 * Sends a request and writes its response to a store. Skips the response if a newer request for the same part of the
 * store has been sent. Callbacks of such a stale response still run, because screens hide their loaders in them. After
 * a sign-out, nothing is written or called. Resolves to whether a response was written.
 */
export function runRequest<T>(request: StoreRequest<T>): Promise<boolean> {
  // Create the error here, because stack traces from `async` functions lack the caller on phones. Read its `stack` only
  // after a failure, because that is slow.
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

/** Shows the global loader until `work` has finished, for work that consists of several requests. */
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
  // If the loader was hidden early, for example by the agent, earlier requests must not keep it open now.
  if (!appState.isLoading) loaderOwners.clear()
  loaderOwners.set(requestKey, isSameAgent)
  runInAction(() => {
    appState.isLoading = true
  })
  return () => {
    loaderOwners.delete(requestKey)
    if (isSameAgent() && ![...loaderOwners.values()].some(isActive => isActive())) appState.isLoading = false
  }
}

import { type Atom, atom, type Getter } from 'jotai'
import { EMPTY, finalize, type Observable, Subscription } from 'rxjs'
import { type AtomStore, atomStoreAtom } from './atomStore'
import { type Invoke, invokeAtom } from './rootContainer'

/**
 * An atom that holds the newest value of the factory's stream, and `initialValue` until there is one.
 * What the factory reads while it runs makes it run again; what its stream reads later does not.
 * For what an agent asks for with a press, take `atomsOnRequest`.
 *
 * A factory that needs another result gives `EMPTY` until that is there, or it asks twice:
 *
 *   const locale = get(localeAtom)
 *   return locale.status === 'success' ? invoke(FetchListing, locale.data) : EMPTY
 */
export function atomWithResult<T, I = undefined>(
  factory: (invoke: Invoke, get: Getter) => Observable<T>,
  options?: { initialValue: I }
): Atom<T | I> {
  const newestAtom = atom(() => ({ stop: () => {} }))

  const runAtom: Atom<Atom<T | I>> = atom(get => {
    const store = get(atomStoreAtom)
    const newest = get(newestAtom)
    const invoke = get(invokeAtom)
    // Before anything else: what is sent next must not go out once more with the old values.
    newest.stop()

    let read = get
    let run: Run<T | I> | undefined
    const stream = factory(
      (useCase, ...args) => {
        // One write may change an input and send before the store has told anybody of the change.
        const isOvertaken = run && store.get(runAtom) !== run.valueAtom
        return isOvertaken ? EMPTY : invoke(useCase, ...args)
      },
      source => read(source)
    )
    read = store.get
    run = follow<T | I>(store, stream, options?.initialValue as I)
    newest.stop = run.stop
    return run.valueAtom
  })

  return atom(get => get(get(runAtom)))
}

interface Run<V> {
  valueAtom: Atom<V>
  stop(): void
}

/** How long a stream that was read waits for the screen that read it to be drawn, in milliseconds. */
const patience = 1000

/**
 * Subscribes at the first reading, so that what the stream answers at once is there, and goes on while
 * somebody looks. A stream that has ended is not started again, nor one whose screen is only drawn anew,
 * since its request may have cost the agent something.
 */
function follow<V>(store: AtomStore, stream: Observable<V>, initialValue: V): Run<V> {
  const changesAtom = atom(0)
  const tell = () => store.set(changesAtom, count => count + 1)
  let value = initialValue
  let subscription: Subscription | undefined
  let leaving: ReturnType<typeof setTimeout> | undefined

  const leaveAfter = (time: number) => {
    if (subscription?.closed) return
    leaving = setTimeout(() => {
      if (subscription?.closed) return
      subscription?.unsubscribe()
      subscription = undefined
      // The next reading starts it again.
      tell()
    }, time)
  }

  function start() {
    let isReading = true
    const own = new Subscription()
    subscription = own
    own.add(
      stream.pipe(finalize(() => own.unsubscribe())).subscribe(next => {
        value = next
        if (!isReading) tell()
      })
    )
    isReading = false
    leaveAfter(patience)
  }

  const valueAtom = atom(
    get => {
      get(changesAtom)
      if (!subscription) start()
      return value
    },
    () => undefined
  )
  valueAtom.onMount = () => {
    clearTimeout(leaving)
    return () => leaveAfter(0)
  }

  return {
    valueAtom,
    stop() {
      clearTimeout(leaving)
      subscription ??= new Subscription()
      subscription.unsubscribe()
    }
  }
}

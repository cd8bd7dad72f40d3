import { type Atom, atom, type Getter } from 'jotai'
import type { Observable, Subscription } from 'rxjs'
import type { ObservableUseCase } from './ObservableUseCase'
import type { Result } from './Result'
import { getRootContainerAtom } from './rootContainer'

type Invoke = <Args extends unknown[], T>(
  useCase: new (...collaborators: never[]) => ObservableUseCase<Args, T>,
  ...args: Args
) => Observable<Result<T>>

/**
 * An atom that holds the newest value of the factory's stream, and `initialValue` until there is one.
 * What the factory reads while it runs makes it run again; what its stream reads later does not.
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
  const initialValue = options?.initialValue as I

  const runAtom = atom(get => {
    const container = get(getRootContainerAtom)
    let read: Getter = get
    const stream = factory(
      (useCase, ...args) => {
        if (!container) throw new Error('No container was set up for this atom store')
        return container.get(useCase).invoke(...args)
      },
      source => read(source)
    )

    const valueAtom = atom<T | I>(initialValue)
    const subscribeAtom = atom(null, (getLater, set) => {
      read = getLater
      return stream.subscribe(value => set(valueAtom, () => value))
    })
    return followWhileMounted(valueAtom, subscribeAtom)
  })

  return atom(get => get(get(runAtom)))
}

/**
 * Subscribes while somebody looks. A stream that has ended is not started again, nor one whose
 * screen is only drawn anew, since its request may have cost the agent something.
 */
function followWhileMounted<V>(valueAtom: Atom<V>, subscribeAtom: ReturnType<typeof atom<null, [], Subscription>>) {
  let subscription: Subscription | undefined
  let leaving: ReturnType<typeof setTimeout> | undefined
  const followed = atom(
    get => get(valueAtom),
    (_get, set) => {
      clearTimeout(leaving)
      subscription ??= set(subscribeAtom)
    }
  )
  followed.onMount = start => {
    start()
    return () => {
      leaving = setTimeout(() => {
        if (subscription?.closed) return
        subscription?.unsubscribe()
        subscription = undefined
      })
    }
  }
  return followed
}

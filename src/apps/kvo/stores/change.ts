import { runInAction } from 'mobx'

/** Changes fields of a store together: observers see all of the changes at once. */
export function change<S extends object>(store: S, changes: Partial<NoInfer<S>>): void {
  runInAction(() => Object.assign(store, changes))
}

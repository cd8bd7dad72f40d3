import { runInAction } from 'mobx'

/** Changes several fields of a store in one step, so that observers never see only some of the changes. */
export function change<S extends object>(store: S, changes: Partial<NoInfer<S>>): void {
  runInAction(() => Object.assign(store, changes))
}

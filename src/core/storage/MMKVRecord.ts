import type { KeyValueStore } from '@platform/storage/KeyValueStore'
import { Observable } from 'rxjs'

/** A persistent value under one key of a key-value store. Subclasses can store types other than strings. */
export class MMKVRecord<T = string> {
  constructor(
    protected readonly store: KeyValueStore,
    protected readonly key: string
  ) {}

  get(): T | undefined {
    return this.store.get(this.key) as T | undefined
  }

  set(value: T): void {
    this.store.set(this.key, String(value))
  }

  delete(): void {
    this.store.remove(this.key)
  }

  exist(): boolean {
    return this.store.get(this.key) !== undefined
  }

  /** Emits the value now and after every change, including those through other instances. */
  observe(): Observable<ReturnType<this['get']>> {
    return new Observable(subscriber => {
      const emit = () => subscriber.next(this.get() as ReturnType<this['get']>)
      emit()
      return this.store.observe(key => {
        if (key === this.key) emit()
      })
    })
  }
}

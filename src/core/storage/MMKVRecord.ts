import type { KeyValueStore } from '@platform/KeyValueStore'
import { Observable } from 'rxjs'

/** One persistent record of a key-value store. Subclasses can store types other than strings. */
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

  /** Emits the value, and again after every change, whoever makes it. */
  observe(): Observable<ReturnType<this['get']>> {
    return new Observable(subscriber => {
      const tell = () => subscriber.next(this.get() as ReturnType<this['get']>)
      tell()
      return this.store.observe(key => {
        if (key === this.key) tell()
      })
    })
  }
}

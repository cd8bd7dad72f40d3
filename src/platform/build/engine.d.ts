// Array methods that Hermes has, but `lib` in tsconfig.json doesn't declare. Hermes has no `toSorted`.

interface ReadonlyArray<T> {
  findLast<S extends T>(check: (value: T, index: number, array: readonly T[]) => value is S): S | undefined
  findLast(check: (value: T, index: number, array: readonly T[]) => unknown): T | undefined
  findLastIndex(check: (value: T, index: number, array: readonly T[]) => unknown): number
  toReversed(): T[]
  toSpliced(start: number, deleteCount?: number, ...items: T[]): T[]
  with(index: number, value: T): T[]
}

interface Array<T> {
  findLast<S extends T>(check: (value: T, index: number, array: T[]) => value is S): S | undefined
  findLast(check: (value: T, index: number, array: T[]) => unknown): T | undefined
  findLastIndex(check: (value: T, index: number, array: T[]) => unknown): number
  toReversed(): T[]
  toSpliced(start: number, deleteCount?: number, ...items: T[]): T[]
  with(index: number, value: T): T[]
}

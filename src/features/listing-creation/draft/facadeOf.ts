type Type<T = unknown> = new (...args: never[]) => T
type Offers<T> = Pick<T, keyof T>
type InstancesOf<S extends readonly Type[]> = { readonly [I in keyof S]: InstanceType<S[I]> }
type AllOf<S extends readonly Type[]> = S extends readonly [infer First extends Type, ...infer Rest extends Type[]]
  ? Offers<InstanceType<First>> & AllOf<Rest>
  : object

/** With those of the class that it extends: a section may be such a facade itself. */
function methodsOf(prototype: object): string[] {
  if (prototype === Object.prototype) return []
  const own = Object.getOwnPropertyNames(prototype).filter(name => name !== 'constructor')
  return [...own, ...methodsOf(Object.getPrototypeOf(prototype))]
}

/**
 * A base class that offers every method of these classes, and hands each call to the one that has it.
 * Two of them may not use the same name, also not for something of their own.
 */
export function facadeOf<const S extends readonly Type[]>(...types: S): new (...sections: InstancesOf<S>) => AllOf<S> {
  class Facade {
    readonly sections: readonly Record<string, (...args: unknown[]) => unknown>[]

    constructor(...sections: never[]) {
      this.sections = sections
    }
  }
  types.forEach((type, index) => {
    for (const name of methodsOf(type.prototype)) {
      if (name in Facade.prototype) throw new Error(`Two sections have a method "${name}"`)
      Object.defineProperty(Facade.prototype, name, {
        configurable: true,
        writable: true,
        value(this: Facade, ...args: unknown[]) {
          return this.sections[index]![name]!(...args)
        }
      })
    }
  })
  return Facade as unknown as new (
    ...sections: InstancesOf<S>
  ) => AllOf<S>
}

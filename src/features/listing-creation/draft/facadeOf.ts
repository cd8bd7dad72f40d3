type Type<T = unknown> = new (...args: never[]) => T
type PublicMembers<T> = Pick<T, keyof T>
type InstancesOf<S extends readonly Type[]> = { readonly [I in keyof S]: InstanceType<S[I]> }
type AllOf<S extends readonly Type[]> = S extends readonly [infer First extends Type, ...infer Rest extends Type[]]
  ? PublicMembers<InstanceType<First>> & AllOf<Rest>
  : object

/** Returns a class's method names. Includes inherited methods, because the class may itself extend a facade. */
function methodsOf(prototype: object): string[] {
  if (prototype === Object.prototype) return []
  const own = Object.getOwnPropertyNames(prototype).filter(name => name !== 'constructor')
  return [...own, ...methodsOf(Object.getPrototypeOf(prototype))]
}

/**
 * Returns a base class that has every method of the given classes, and forwards each call to the class that defines it.
 * Two classes must not share a method name, not even for private methods.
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

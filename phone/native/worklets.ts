/*
 * Installs the globals through which the worklet libraries reach native code. Values are packed
 * into plain wrappers that hold the original reference, and packed worklets are functions built
 * from source text and bound to their closure. Scheduling a worklet unwraps that function and
 * calls it in the same engine, either later through a timer or at once with its result returned.
 * The proxy for Reanimated and the `_createSerializable` globals share the same packing functions.
 */
import type { Engine, Globals } from '../Engine'
import { fakeModule, noOps } from './fakeModule'

interface Packed {
  __serializableRef: true
  value: unknown
}

/**
 * Runs worklets, for which phones have a second engine, in the app's own engine. As on phones, each is rebuilt from its
 * source text, and only knows the values packed with it.
 */
export function installWorklets(engine: Engine): void {
  const { globals } = engine
  const pack = (value?: unknown): Packed => ({ __serializableRef: true, value })
  const unpack = (packed: unknown) => (packed as Packed)?.value
  // The first argument holds the object's parts, the third the object itself if the caller passes
  // it. Packing the latter keeps its identity, so unpacking returns the same object.
  const packObject = (parts: unknown, _keeps?: boolean, original: unknown = parts) => pack(original)
  // Evaluated functions by the hash of their worklet. Worklets with the same source share one
  // entry, although their closures differ.
  const functions = new Map<number, (...args: unknown[]) => unknown>()

  function packWorklet(parts: Globals) {
    const hash = unpack(parts.__workletHash) as number
    const { code } = unpack(parts.__initData) as { code: string }
    // The line break keeps a line comment at the end of the code from swallowing the closing
    // parenthesis.
    if (!functions.has(hash)) functions.set(hash, engine.evaluate(`(${code}\n)`))
    // The rebuilt function reads its captured values from `this.__closure` and calls itself
    // through `this._recur`, so both must be on the object that it is bound to. `bind` returns a
    // new function each time, so the hash is set on that one and not on the shared entry.
    const self: Globals = { __closure: unpack(parts.__closure) }
    self._recur = Object.assign(functions.get(hash)!.bind(self), { __workletHash: hash })
    return pack(self._recur)
  }
  // Passes no arguments, so whatever a worklet needs must be in its closure.
  const call = (worklet: Packed) => (worklet.value as () => unknown)()

  globals.__workletsModuleProxy = {
    createSerializable: packObject,
    createSerializableObject: packObject,
    createSerializableHostObject: pack,
    createSerializableFunction: pack,
    createSerializableString: pack,
    createSerializableNumber: pack,
    createSerializableBoolean: pack,
    createSerializableBigInt: pack,
    createSerializableNull: () => pack(null),
    createSerializableUndefined: () => pack(),
    createSerializableArray: (parts: Packed[]) => pack(parts.map(unpack)),
    createSerializableMap: (keys: Packed[], values: Packed[]) =>
      pack(new globals.Map(keys.map((key, index) => [unpack(key), unpack(values[index])]))),
    createSerializableSet: (parts: Packed[]) => pack(new globals.Set(parts.map(unpack))),
    // Runs the initializer right away, so the package holds its result and not the function.
    createSerializableInitializer: (parts: { __init: Packed }) => pack(call(parts.__init)),
    createSerializableWorklet: packWorklet,
    createCustomSerializable: (data: Packed) => data,
    registerCustomSerializable() {},
    // This key makes the library pass the object on unchanged.
    createShareable: (_engine: number, initial: Packed, _atOnce: boolean, decorate: Packed) =>
      (decorate.value as (shared: object) => object)({ REANIMATED_MAGIC_KEY: true, value: initial.value }),
    createSynchronizable: (initial: unknown) => ({ __synchronizableRef: true, value: initial }),
    synchronizableGetDirty: unpack,
    synchronizableGetBlocking: unpack,
    // Changes the wrapper in place, so everyone who holds it reads the new value.
    synchronizableSetBlocking(target: Packed, value: Packed) {
      target.value = value.value
    },
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag() {},
    // The timer lets the calling code finish before the worklet starts. `void` hides the timer's
    // handle from the caller.
    scheduleOnUI: (worklet: Packed) => void setTimeout(engine.guard(() => call(worklet))),
    // Restore the app's timers and console afterwards: the call installs others for the second engine.
    runOnUISync(worklet: Packed) {
      // Read the descriptors before the call, which replaces these properties. Unlike plain
      // values, they also preserve getters and flags.
      const kept = workletGlobals.map(name => [name, Object.getOwnPropertyDescriptor(globals, name)] as const)
      const result = call(worklet)
      for (const [name, property] of kept) if (property) Object.defineProperty(globals, name, property)
      return unpack(result)
    }
  }
  // With only one engine, shared values need no unpacking.
  Object.defineProperty(globals, '__shareableGuestUnpacker', {
    // The empty setter absorbs assignments. Without it, assigning to this property would throw in
    // strict mode, and a plain property would be overwritten.
    get: () => (_engine: number, shared: object) => shared,
    set() {}
  })
  Object.assign(globals, {
    __reanimatedModuleProxy: fakeModule(engine, 'Reanimated', {
      ...noOps('configureLayoutAnimationBatch', 'setShouldAnimateExitingForTag', 'setDynamicFeatureFlag'),
      ...noOps('markNodeAsRemovable', 'unmarkNodeAsRemovable', 'unregisterEventHandler'),
      ...noOps('subscribeForKeyboardEvents', 'unsubscribeFromKeyboardEvents'),
      registerEventHandler: () => 1,
      getStaticFeatureFlag: () => false,
      getSettledUpdates: () => engine.copy([])
    }),
    _createSerializable: packObject,
    _createSerializableUndefined: () => pack(),
    _createSerializableNull: () => pack(null),
    _createSerializableArray: (parts: Packed[]) => pack(parts.map(unpack)),
    _createSerializableHostObject: pack,
    _createSerializableString: pack,
    _createSerializableNumber: pack,
    _createSerializableBoolean: pack,
    _getAnimationTimestamp: () => performance.now(),
    _updateProps() {}
  })
}

const workletGlobals = [
  ...['console', 'queueMicrotask', 'requestAnimationFrame', 'cancelAnimationFrame', 'setImmediate', 'clearImmediate'],
  ...['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval']
]

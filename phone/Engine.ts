import { readFileSync } from 'node:fs'
import { SourceMap } from 'node:module'
import { createContext, runInContext, Script } from 'node:vm'
import { ahead, setClock } from '../scripts/setClock'

/** Removes what Node.js has, but the phones' engine lacks, so that code that uses it fails here, too. */
const removeMissingFeatures = `
  for (const [owner, names] of [
    [globalThis, 'Atomics FinalizationRegistry SharedArrayBuffer WebAssembly Iterator Temporal'],
    [Array.prototype, 'toSorted'],
    [Object.getPrototypeOf(Int8Array.prototype), 'toSorted toReversed with'],
    [Array, 'fromAsync'],
    [Object, 'groupBy'],
    [Map, 'groupBy'],
    [Promise, 'withResolvers try'],
    [ArrayBuffer.prototype, 'resize transfer'],
    [Object.getPrototypeOf(Object.getPrototypeOf([].values())),
      'map filter take drop flatMap reduce toArray forEach some every find'],
    [Intl, 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter supportedValuesOf'],
    [Intl.DateTimeFormat.prototype, 'formatRange formatRangeToParts'],
    [Intl.NumberFormat.prototype, 'formatRange formatRangeToParts']
  ]) for (const name of names.split(/\\s+/)) delete owner[name]
`

// biome-ignore lint/suspicious/noExplicitAny: values of the app's scripts have no types
export type Globals = Record<string, any>

/** Start of the app's function that reports caught errors. The engine intercepts it, or they would go unnoticed. */
const crashReport = 'report(error, extra, grouping) {'

/**
 * Errors to ignore. On phones, the gesture handler causes the first at every start, too. The second comes from running
 * worklets in the same engine, where an animation that stands for a colour is a function.
 */
const known = /getViewManagerConfig\('getConstants'\)|\[Reanimated\] Invalid color value: undefined/

/** Runs the bundle with its own global object, separate from this process, and collects its errors. */
export class Engine {
  readonly #context = createContext()
  readonly globals: Globals = runInContext('globalThis', this.#context)
  #isOver = false
  #sources?: SourceMap
  #bundle = ''

  /** Adds all errors of the app to `errors`. */
  constructor(readonly errors: string[]) {
    const { globals } = this
    this.evaluate(removeMissingFeatures)
    if (ahead) setClock(globals, ahead)
    // Functions that React Native installs before any script runs.
    Object.assign(globals, {
      setTimeout: (callback: () => void, delay?: number, ...args: []) =>
        Number(setTimeout(this.guard(callback), delay, ...args)),
      clearTimeout,
      setInterval: (callback: () => void, delay?: number) => Number(setInterval(this.guard(callback), delay)),
      clearInterval,
      requestAnimationFrame: (callback: (now: number) => void) =>
        Number(setTimeout(() => this.guard(callback)(performance.now()), 16)),
      cancelAnimationFrame: clearTimeout,
      nativePerformanceNow: () => performance.now(),
      nativeLoggingHook: (text: string, level: number) => {
        if (process.env.VERBOSE) console.log(text)
        if (level > 2) this.reportError(text)
      },
      __reported: (error: unknown) => this.reportError('Reported by the app', error),
      nativeRuntimeScheduler: this.#scheduler(),
      HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {}, getRuntimeProperties: () => ({}) },
      TextEncoder,
      btoa,
      atob
    })
  }

  run(file: string): void {
    this.#bundle = file
    scripts[file] ??= read(file)
    scripts[file].runInContext(this.#context)
  }

  /** Ends the app. Its pending callbacks no longer run. */
  end(): void {
    this.#isOver = true
  }

  evaluate(code: string) {
    return runInContext(code, this.#context)
  }

  /** Copies a value with the engine's own `Object` and `Array`, because some scripts check for these. */
  copy<T>(value: T): T {
    return value === undefined ? value : this.globals.JSON.parse(JSON.stringify(value))
  }

  guard<Args extends unknown[]>(callback: (...args: Args) => unknown) {
    return (...args: Args) => {
      if (this.#isOver) return
      try {
        callback(...args)
      } catch (error) {
        this.reportError('Thrown', error)
      }
    }
  }

  reportError(what: string, error?: unknown): void {
    const { stack } = Object(error)
    if (known.test(String(stack ?? what))) return
    this.errors.push([what, error && this.readable(String(stack || error))].filter(Boolean).join(': '))
  }

  /** Replaces positions in the bundle by source files and lines. */
  readable(stack: string): string {
    if (!stack.includes(this.#bundle)) return stack
    this.#sources ??= new SourceMap(JSON.parse(readFileSync(`${this.#bundle}.map`, 'utf8')))
    return stack.replace(/\(?[^\s(]+\.js:(\d+):(\d+)\)?/g, (place, line, column) => {
      const entry = this.#sources?.findEntry(line - 1, column - 1)
      return entry && 'originalSource' in entry ? `(${entry.originalSource}:${entry.originalLine + 1})` : place
    })
  }

  /** Runs React's tasks one after the other. */
  #scheduler() {
    const run = (task: Task) =>
      setTimeout(
        this.guard(() => {
          const { callback } = task
          task.callback = undefined
          const rest = callback?.(false)
          if (typeof rest !== 'function') return
          task.callback = rest as Task['callback']
          run(task)
        })
      )
    return {
      unstable_scheduleCallback(_priority: number, callback: Task['callback']) {
        const task = { callback }
        run(task)
        return task
      },
      unstable_cancelCallback(task: Task) {
        task.callback = undefined
      },
      unstable_shouldYield: () => false,
      unstable_requestPaint() {},
      unstable_now: () => performance.now(),
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5
    }
  }
}

/** Compiled bundles by file name, so that each is read only once. */
const scripts: Record<string, Script> = {}

function read(filename: string): Script {
  const text = readFileSync(filename, 'utf8').replace(crashReport, '$& __reported(error);')
  if (!text.includes('__reported('))
    throw new Error('The signature of crashReports.report has changed: update `crashReport` in this file')
  return new Script(text, { filename })
}

interface Task {
  callback?: (didTimeout: boolean) => unknown
}

import { lazyComponent } from '@vimble/foundation/lazyComponent'
import type { ComponentType } from 'react'
import type { Screen } from './Screen'

/** Creates a screen whose code is loaded when it first opens. It reads its parameters with `useScreenParams`. */
export const lazyScreen = (fetch: () => Promise<ComponentType>) => lazyComponent(fetch)

export type LazyScreens = { [Name in Screen]?: ReturnType<typeof lazyScreen> }

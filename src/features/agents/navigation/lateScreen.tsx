import { late } from '@vimble/foundation/late'
import type { ComponentType } from 'react'
import type { Screen } from './Screen'

/** Creates a screen whose code is loaded when it first opens. It reads its parameters with `useScreenParams`. */
export const lateScreen = (fetch: () => Promise<ComponentType>) => late(fetch)

export type LateScreens = { [Name in Screen]?: ReturnType<typeof lateScreen> }

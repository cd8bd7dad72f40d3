import { late } from '@vimble/foundation/late'
import type { ComponentType } from 'react'
import type { Screen } from './Screen'

/** A screen whose script is fetched when it is first opened. Its parameters it reads with `useScreenParams`. */
export const lateScreen = (fetch: () => Promise<ComponentType>) => late(fetch)

export type LateScreens = { [Name in Screen]?: ReturnType<typeof lateScreen> }

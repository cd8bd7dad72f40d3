import { BuildProfile } from '@platform/build/BuildProfile'
import type { ComponentType } from 'react'

/** Loads the app of this build's market. */
export const loadFlavour = BuildProfile.select<() => Promise<ComponentType>>({
  sembrio: async () => (await import('../apps/sbo/shell/SembrioApp')).SembrioApp,
  default: async () => (await import('../apps/kvo/shell/KelvaroApp')).KelvaroApp
})

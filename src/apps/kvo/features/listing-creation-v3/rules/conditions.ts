import type { FeatureFlag } from '../../../base/constants/features'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ConditionName } from '../tables/names'

export const PropertyTypeGroup = { Commercial: 'COMMERCIAL', Residential: 'RESIDENTIAL' } as const

/** Whether a field shows. With `apply`, it may change the listing, by actions marked `isAutomatic`. */
export type Condition = (store: Lcv3Store, apply: boolean) => boolean

export const ConditionalRendingFunctions: Readonly<Partial<Record<ConditionName, Condition>>> = {}

export const checkConditionalRendering = (store: Lcv3Store, name: ConditionName | undefined, apply = true): boolean =>
  (name && ConditionalRendingFunctions[name]?.(store, apply)) ?? true

export const isFeatureEnabled = (store: Lcv3Store, flag: FeatureFlag): boolean => Boolean(store.globals.features[flag])

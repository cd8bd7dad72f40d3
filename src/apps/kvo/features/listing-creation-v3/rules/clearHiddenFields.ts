import type { Lcv3Store } from '../store/Lcv3Store'
import type { FieldConfig, FlowWithLabel } from '../tables/FieldConfig'
import { fieldsConfigs, flow } from '../tables/market'
import type { ConditionName } from '../tables/names'
import { checkConditionalRendering } from './conditions'
import { ReferenceDataFunctions } from './referenceMappers'

type Conditional = Pick<FlowWithLabel | FieldConfig, 'conditionalRenderingFunction'>

const groups = Object.values(flow).flatMap(items => items.filter(item => typeof item === 'object'))
const fields = Object.values(fieldsConfigs).flatMap(configs => Object.values(configs))

// Fields come first: one of them resets the rental type, on which the groups depend.
const names = new Set(
  [...fields, ...groups].flatMap(({ conditionalRenderingFunction }: Conditional) => conditionalRenderingFunction ?? [])
)

/**
 * If its field is shown, this condition also selects a default answer, which the agent may not notice. So only apply
 * the condition here if the field is hidden.
 */
const autofillingCondition: ConditionName = 'airConditioningConditionalMapper'

/** Clearing one answer can hide further questions, so check again, up to this limit. */
const MAX_ROUNDS = 5

/**
 * Clears the values of fields that no longer apply. Each step does this while it is shown, but the agent may change the
 * first step and skip the others.
 */
export function clearHiddenFields(store: Lcv3Store): void {
  for (let round = 0; round < MAX_ROUNDS; round += 1) {
    const { data } = store.listing
    for (const name of names) {
      if (name !== autofillingCondition || !checkConditionalRendering(store, name, false))
        checkConditionalRendering(store, name)
    }
    ReferenceDataFunctions.propertySubTypeReferenceMapper([], store)
    if (store.listing.data === data) return
  }
}

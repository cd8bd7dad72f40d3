import type { Lcv3Store } from '../store/Lcv3Store'
import type { FieldConfig, FlowWithLabel } from '../tables/FieldConfig'
import { fieldsConfigs, flow } from '../tables/market'
import type { ConditionName } from '../tables/names'
import { checkConditionalRendering } from './conditions'
import { ReferenceDataFunctions } from './referenceMappers'

type Conditional = Pick<FlowWithLabel | FieldConfig, 'conditionalRenderingFunction'>

const groups = Object.values(flow).flatMap(items => items.filter(item => typeof item === 'object'))
const fields = Object.values(fieldsConfigs).flatMap(configs => Object.values(configs))

const names = new Set(
  [...groups, ...fields].flatMap(({ conditionalRenderingFunction }: Conditional) => conditionalRenderingFunction ?? [])
)

/** This one also answers, which only the agent may do who sees it. */
const answering: ConditionName = 'airConditioningConditionalMapper'

/** Each answer can hide further questions, but not for ever. */
const ROUNDS = 5

/**
 * Empties what the listing is not asked any more. A step does that while it is shown; an agent may change the first one
 * and go past the others.
 */
export function emptyHidden(store: Lcv3Store): void {
  for (let round = 0; round < ROUNDS; round += 1) {
    const { data } = store.listing
    for (const name of names) {
      if (name !== answering || !checkConditionalRendering(store, name, false)) checkConditionalRendering(store, name)
    }
    ReferenceDataFunctions.propertySubTypeReferenceMapper([], store)
    if (store.listing.data === data) return
  }
}

import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { createPerWorld } from '../createPerWorld'
import type { Agent } from '../data/types'
import type { World } from '../data/World'
import { numericIdOf } from './numericIdOf'

/** Maximum number of labels per agent. */
export const maxLabels = 20

const labels = createPerWorld(() => new Map<number, LeadLabel[]>())

/** Returns an agent's labels. To save changes, modify the returned list. */
export function labelsOf(world: World, agent: Agent): LeadLabel[] {
  const { id, country } = agent
  const known = labels(world)
  let own = known.get(id)
  if (!own) {
    const names = country === 'th' ? ['ติดตามต่อ', 'นัดชมแล้ว'] : ['Follow up', 'Viewing set']
    own = [
      { labelId: numericIdOf(agent, 1), name: names[0]!, type: 'primary', backgroundColor: 'orange' },
      { labelId: numericIdOf(agent, 2), name: names[1]!, type: 'secondary', backgroundColor: 'green' }
    ]
    known.set(id, own)
  }
  return own
}

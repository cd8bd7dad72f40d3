import { createPerWorld } from '../createPerWorld'
import { createPublicService } from '../service'

/** Flags of the feature flag service. Missing ones are off. */
export const flagsOf = createPerWorld((): Record<string, boolean> => ({}))

export const featureFlags = createPublicService()

featureFlags.post('/v1/initialize', async c => {
  const gates = Object.entries(flagsOf(c.var.world)).map(([name, value]) => {
    const hashed = djb2(name)
    return [hashed, { name: hashed, value, rule_id: 'sandbox', id_type: 'userID', secondary_exposures: [] }]
  })
  return c.json({
    has_updates: true,
    time: c.var.clock.now(),
    hash_used: 'djb2',
    feature_gates: Object.fromEntries(gates),
    dynamic_configs: {},
    layer_configs: {}
  })
})

/** Ignores the client's reports of which flags were read. */
featureFlags.post('/v1/rgstr', c => c.json({ success: true }, 202))

/** Returns the hash by which the client looks up a flag. */
function djb2(name: string): string {
  let hash = 0
  for (const char of name) hash = (Math.imul(hash, 31) + char.charCodeAt(0)) | 0
  return String(hash >>> 0)
}

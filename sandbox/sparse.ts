import { createHash } from 'node:crypto'

/** Fields that are never removed, because they identify records or the result of a request. */
const needed =
  /^(id|.*Id|.*ID|.*_id|code|.*Code|status|.*Status|type|.*Type|name|key|token|.*Token|locale|market|data|__typename|success|isSuccess|layout|result|results|user|total)$/

/**
 * Sets fields to null, as services do if they have no value: one in six, including lists and objects. The same seed
 * always affects the same fields.
 */
export function removeSomeFields(answer: unknown, seed: string, path = ''): unknown {
  if (Array.isArray(answer)) return answer.map((each, index) => removeSomeFields(each, seed, `${path}/${index}`))
  if (typeof answer !== 'object' || answer === null) return answer
  return Object.fromEntries(
    Object.entries(answer).map(([name, value]) => {
      const place = `${path}/${name}`
      const [chance = 0] = createHash('sha1')
        .update(seed + place)
        .digest()
      return [name, !needed.test(name) && chance < 43 ? null : removeSomeFields(value, seed, place)]
    })
  )
}

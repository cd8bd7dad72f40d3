import { createHash } from 'node:crypto'

/** Fields that are never removed, because they identify records or the result of a request. */
const needed =
  /^(id|.*Id|.*ID|.*_id|code|.*Code|status|.*Status|type|.*Type|name|key|token|.*Token|locale|market|data|__typename|success|isSuccess|layout|result|results|user|total)$/

/**
 * Sets one in six fields to null, including lists and objects, because real services return null for missing values.
 * The same seed always affects the same fields.
 */
export function removeSomeFields(body: unknown, seed: string, path = ''): unknown {
  if (Array.isArray(body)) return body.map((each, index) => removeSomeFields(each, seed, `${path}/${index}`))
  if (typeof body !== 'object' || body === null) return body
  return Object.fromEntries(
    Object.entries(body).map(([name, value]) => {
      const fieldPath = `${path}/${name}`
      const [chance = 0] = createHash('sha1')
        .update(seed + fieldPath)
        .digest()
      return [name, !needed.test(name) && chance < 43 ? null : removeSomeFields(value, seed, fieldPath)]
    })
  )
}

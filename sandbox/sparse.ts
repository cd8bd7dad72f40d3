import { createHash } from 'node:crypto'

/** Without these, an answer would be another one: they tell records apart, or what became of a request. */
const needed =
  /^(id|.*Id|.*ID|.*_id|code|.*Code|status|.*Status|type|.*Type|name|key|token|.*Token|locale|market|data|__typename|success|isSuccess|layout|result|results|user|total)$/

/**
 * Leaves members of a record empty, as services do with what they do not know: one in six, lists and records included.
 * The same seed leaves out the same ones.
 */
export function thinOut(answer: unknown, seed: string, path = ''): unknown {
  if (Array.isArray(answer)) return answer.map((each, index) => thinOut(each, seed, `${path}/${index}`))
  if (typeof answer !== 'object' || answer === null) return answer
  return Object.fromEntries(
    Object.entries(answer).map(([name, value]) => {
      const place = `${path}/${name}`
      const [chance = 0] = createHash('sha1')
        .update(seed + place)
        .digest()
      return [name, !needed.test(name) && chance < 43 ? null : thinOut(value, seed, place)]
    })
  )
}

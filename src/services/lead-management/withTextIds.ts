const ids = ['leadId', 'labelId']

/** The service may number leads and labels. The app names them by texts, as links do. */
export function withTextIds<T>(answer: T): T {
  if (Array.isArray(answer)) return answer.map(withTextIds) as T
  if (typeof answer !== 'object' || answer === null) return answer
  const members = Object.entries(answer).map(([name, value]) => [
    name,
    ids.includes(name) && typeof value === 'number' ? String(value) : withTextIds(value)
  ])
  return Object.fromEntries(members)
}

/** One step of a text rule. The condition is a regular expression. */
export interface RuleStep {
  type: 'split' | 'remove' | 'regex' | 'neg-regex'
  condition: string
}

/** Applies a step to the pieces of a text. Whatever is left after the last step violates the rule. */
export function applyStep(pieces: string[], { type, condition }: RuleStep): string[] {
  if (type === 'split') return pieces.flatMap(piece => piece.split(new RegExp(condition)))
  if (type === 'remove') return pieces.map(piece => piece.trim().replaceAll(new RegExp(condition, 'g'), ''))
  const pattern = new RegExp(condition)
  if (type === 'regex') return pieces.filter(piece => !pattern.test(piece))
  if (type === 'neg-regex') return pieces.filter(piece => pattern.test(piece))
  return pieces
}

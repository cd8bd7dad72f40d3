/** A step of a rule for texts. Its condition is a pattern. */
export interface RuleStep {
  type: 'split' | 'remove' | 'regex' | 'neg-regex'
  condition: string
}

/** The pieces of a text that are left after a step; what is left after the last one breaks the rule. */
export function applyStep(pieces: string[], { type, condition }: RuleStep): string[] {
  if (type === 'split') return pieces.flatMap(piece => piece.split(new RegExp(condition)))
  if (type === 'remove') return pieces.map(piece => piece.trim().replaceAll(new RegExp(condition, 'g'), ''))
  const pattern = new RegExp(condition)
  if (type === 'regex') return pieces.filter(piece => !pattern.test(piece))
  if (type === 'neg-regex') return pieces.filter(piece => pattern.test(piece))
  return pieces
}

/** A step of a validation rule for texts, such as headlines. `condition` is a regular expression. */
export interface RuleStep {
  type: 'split' | 'remove' | 'regex' | 'neg-regex'
  condition: string
}

/**
 * Splits or filters the parts of a text, or removes matches from them. If any parts are left after a rule's last step,
 * the text violates the rule.
 */
export function applyStep(pieces: string[], { type, condition }: RuleStep): string[] {
  if (type === 'split') return pieces.flatMap(piece => piece.split(new RegExp(condition)))
  if (type === 'remove') return pieces.map(piece => piece.trim().replaceAll(new RegExp(condition, 'g'), ''))
  const pattern = new RegExp(condition)
  if (type === 'regex') return pieces.filter(piece => !pattern.test(piece))
  if (type === 'neg-regex') return pieces.filter(piece => pattern.test(piece))
  return pieces
}

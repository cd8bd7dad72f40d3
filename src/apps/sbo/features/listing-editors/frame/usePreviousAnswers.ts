import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'

const kept = new WeakMap<object, Map<string, Map<unknown, unknown>>>()

/**
 * Remembers which values belonged to each earlier answer, while the editor is open. Some answers clear other fields,
 * which can then be restored if the agent returns to the earlier answer.
 */
export function usePreviousAnswers<Part>(question: string): Map<unknown, Part> {
  const { opening = {} } = useListingsCreation()
  const questions = kept.get(opening) ?? new Map<string, Map<unknown, unknown>>()
  const answers = questions.get(question) ?? new Map<unknown, unknown>()
  kept.set(opening, questions.set(question, answers))
  return answers as Map<unknown, Part>
}

import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'

const answersByOpening = new WeakMap<object, Map<string, Map<unknown, unknown>>>()

/**
 * Remembers which values belonged to each earlier answer, while the editor is open. Some answers clear other fields,
 * which can then be restored if the agent returns to the earlier answer.
 */
export function usePreviousAnswers<Part>(question: string): Map<unknown, Part> {
  const { opening = {} } = useListingsCreation()
  const questions = answersByOpening.get(opening) ?? new Map<string, Map<unknown, unknown>>()
  const answers = questions.get(question) ?? new Map<unknown, unknown>()
  answersByOpening.set(opening, questions.set(question, answers))
  return answers as Map<unknown, Part>
}

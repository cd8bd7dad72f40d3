import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'

const answersByOpening = new WeakMap<object, Map<string, Map<unknown, unknown>>>()

/**
 * Remembers what the agent has entered for each option of a field, such as the property type. Selecting another option
 * can clear the fields that depend on it. If the agent returns to an earlier option while the editor is open, callers
 * restore the fields from the returned map.
 */
export function usePreviousAnswers<Part>(question: string): Map<unknown, Part> {
  const { opening = {} } = useListingsCreation()
  const questions = answersByOpening.get(opening) ?? new Map<string, Map<unknown, unknown>>()
  const answers = questions.get(question) ?? new Map<unknown, unknown>()
  answersByOpening.set(opening, questions.set(question, answers))
  return answers as Map<unknown, Part>
}

import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'

const kept = new WeakMap<object, Map<string, Map<unknown, unknown>>>()

/**
 * What stood under the answers that the agent has left, by answer, for as long as the editor is open: some answers
 * empty others, and a wrong one can be taken back.
 */
export function useFormer<Part>(question: string): Map<unknown, Part> {
  const { opening = {} } = useListingsCreation()
  const questions = kept.get(opening) ?? new Map<string, Map<unknown, unknown>>()
  const answers = questions.get(question) ?? new Map<unknown, unknown>()
  kept.set(opening, questions.set(question, answers))
  return answers as Map<unknown, Part>
}

import { singleton } from '@core/container/container'
import type { Writable } from '@core/database/entity'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'

export type Draft = Writable<ListingCreationEntity>
type Fields = readonly (keyof ListingCreationEntity)[]

/**
 * Remembers earlier states of drafts. If the agent returns to an earlier answer, the values of the dependent fields are
 * restored.
 */
@singleton()
export class FormerAnswers {
  private readonly drafts = new Map<string, Draft>()

  /**
   * Changes the answer to these questions. If the agent has given the new answer before, restores the dependent fields.
   * Otherwise, sets them to `defaults`, or clears them.
   */
  change(draft: Draft, questions: Fields, answer: Partial<Draft>, dependent: Fields, defaults?: Partial<Draft>): void {
    const former = this.remember(draft, questions)
    Object.assign(draft, answer)
    former.restore(dependent, defaults)
  }

  /** Remembers the draft before several changes. Call `restore` after them to restore the dependent fields. */
  remember(draft: Draft, questions: Fields) {
    const before = keyOf(draft, questions)
    this.drafts.set(before, { ...draft })
    return {
      restore: (dependent: Fields, defaults: Partial<Draft> = {}) => {
        const now = keyOf(draft, questions)
        if (now !== before) copyFields(draft, this.drafts.get(now) ?? defaults, dependent)
      }
    }
  }

  /** Returns the draft as it last was with this answer, or undefined if the agent has never given it. */
  findUnder(draft: Draft, questions: Fields, answer: Partial<Draft>): Draft | undefined {
    return this.drafts.get(keyOf({ ...draft, ...answer }, questions))
  }

  restore(draft: Draft, questions: Fields, dependent: Fields): void {
    const former = this.drafts.get(keyOf(draft, questions))
    if (former) copyFields(draft, former, dependent)
  }
}

const keyOf = (draft: Draft, questions: Fields) =>
  [draft.id, ...questions.map(question => `${question} ${draft[question] || ''}`)].join('\n')

const copyFields = (draft: Draft, from: Partial<Draft>, fields: Fields) =>
  Object.assign(draft, Object.fromEntries(fields.map(field => [field, from[field]])))

import { singleton } from '@core/container/container'
import type { Writable } from '@core/database/entity'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'

export type Draft = Writable<ListingCreationEntity>
type Fields = readonly (keyof ListingCreationEntity)[]

/** Remembers drafts as they were under earlier answers, to restore them if the agent returns to such an answer. */
@singleton()
export class FormerAnswers {
  private readonly drafts = new Map<string, Draft>()

  /**
   * Changes the answer to these questions. The dependent fields get the values that they had under the new answer
   * before, or else those in `fresh`, or none.
   */
  change(draft: Draft, questions: Fields, answer: Partial<Draft>, dependent: Fields, fresh?: Partial<Draft>): void {
    const former = this.leave(draft, questions)
    Object.assign(draft, answer)
    former.turnTo(dependent, fresh)
  }

  /** Remembers the draft before several changes. Call `turnTo` after them to restore the dependent fields. */
  leave(draft: Draft, questions: Fields) {
    const before = nameOf(draft, questions)
    this.drafts.set(before, { ...draft })
    return {
      turnTo: (dependent: Fields, fresh: Partial<Draft> = {}) => {
        const now = nameOf(draft, questions)
        if (now !== before) take(draft, this.drafts.get(now) ?? fresh, dependent)
      }
    }
  }

  /** Returns the draft as it was under another answer, if the agent has ever given it. */
  under(draft: Draft, questions: Fields, answer: Partial<Draft>): Draft | undefined {
    return this.drafts.get(nameOf({ ...draft, ...answer }, questions))
  }

  giveBack(draft: Draft, questions: Fields, dependent: Fields): void {
    const former = this.drafts.get(nameOf(draft, questions))
    if (former) take(draft, former, dependent)
  }
}

const nameOf = (draft: Draft, questions: Fields) =>
  [draft.id, ...questions.map(question => `${question} ${draft[question] || ''}`)].join('\n')

const take = (draft: Draft, from: Partial<Draft>, fields: Fields) =>
  Object.assign(draft, Object.fromEntries(fields.map(field => [field, from[field]])))

import { singleton } from '@core/container/container'
import type { Writable } from '@core/database/entity'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'

export type Draft = Writable<ListingCreationEntity>
type Fields = readonly (keyof ListingCreationEntity)[]

/** Drafts as they were when the agent left an answer: whoever returns to it finds again what went with it. */
@singleton()
export class FormerAnswers {
  private readonly drafts = new Map<string, Draft>()

  /**
   * Gives these questions another answer. What depends on them becomes what it was under that answer, or else what
   * `fresh` says, or empty.
   */
  change(draft: Draft, questions: Fields, answer: Partial<Draft>, dependent: Fields, fresh?: Partial<Draft>): void {
    const former = this.leave(draft, questions)
    Object.assign(draft, answer)
    former.turnTo(dependent, fresh)
  }

  /** For answers that are about to change in several ways. */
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

  /** The draft as it was under another answer, if it ever had that. */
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

import { comparer, runInAction } from 'mobx'
import { afterChecks } from '../rules/afterChecks'
import { FieldType } from '../rules/kinds'
import type { RuledStep } from '../rules/RuledForm'
import { Condition } from '../rules/validation/Condition'
import { createValidation } from '../rules/validation/createValidation'
import { fillErrorWithValues } from '../rules/validation/fillErrorWithValues'
import type { CheckAnswer, FieldAction, Validation } from '../rules/validation/Validation'
import type { Editor } from './Editor'
import type { FieldRecord } from './FieldRecord'

/** How long after the last keystroke remote checks start, in ms. */
const remoteCheckDelay = 700

interface CheckedStep extends RuledStep {
  readonly editor: Editor
  getRecord(name: string): FieldRecord | undefined
  setError(name: string, message: string, validation?: Validation): void
  attributeAction(record: FieldRecord, type: FieldType, value: unknown): void
}

/** Validates the fields of a step by the listing's values, whether they are rendered or not. */
export class FieldChecks {
  constructor(private readonly step: CheckedStep) {}

  /** Validates a field while the agent edits it. Remote checks wait for a pause. */
  editing(record: FieldRecord): void {
    clearTimeout(record.checkTimer)
    const { editor } = this.step
    const { opening } = editor
    const value = this.valueOf(record)
    for (const { value: known, answer } of record.answers.values()) {
      // Apply a known result again, because typing another value in between has undone its changes.
      if (comparer.structural(known, value)) answer.apply?.(editor)
    }
    if (this.judge(record).pending.length === 0) return
    record.checkTimer = setTimeout(() => {
      if (opening.isOver) return
      // A save may have started these checks meanwhile.
      const questions = this.judge(record).pending.map(check => this.ask(record, check))
      if (questions.length > 0) void Promise.all(questions).then(() => this.judge(record))
    }, remoteCheckDelay)
  }

  /** Validates the visible fields, including remote checks. Every field shows its own error. */
  async all(records: readonly FieldRecord[]): Promise<boolean> {
    const { opening } = this.step.editor
    for (const record of records) this.forgetFailures(record)
    for (;;) {
      const verdicts = records.filter(({ isVisible }) => isVisible).map(record => ({ record, ...this.judge(record) }))
      const questions = verdicts.flatMap(({ record, pending }) => pending.map(check => this.ask(record, check)))
      if (questions.length === 0) return verdicts.every(({ isValid }) => isValid)
      await Promise.all(questions)
      if (opening.isOver) return false
    }
  }

  /** Validates a field as far as results are known, and returns the remote checks still needed for this value. */
  judge(record: FieldRecord): { isValid: boolean; pending: Validation[] } {
    const pending: Validation[] = []
    const isValid = runInAction(() => this.run(record, record.validations, pending))
    runInAction(() => afterChecks(this.step, record))
    return { isValid, pending }
  }

  private run(record: FieldRecord, checks: readonly Validation[], pending: Validation[]): boolean {
    const { editor, errors } = this.step
    const value = this.valueOf(record)
    const isPassed = (check: Validation) => check.isValid(value, editor.listing, record.data, this.act(record)) === true
    const [first, ...others] = checks
    const canEndHere = first?.is === Condition.IgnoreRestValidationIf
    const left = canEndHere ? others : checks
    if (canEndHere && isPassed(first)) {
      this.step.setError(record.name, '')
      return true
    }
    for (const [index, check] of left.entries()) {
      let answer: CheckAnswer | undefined
      if (check.isRemote) {
        const known = record.answers.get(check.validationTag)
        if (known && comparer.structural(known.value, value)) answer = known.answer
        else {
          pending.push(check)
          const error = errors.get(record.name)
          // Keep the server's error about the previous value until the new one has been checked.
          if (error?.message && error.validationTag === check.validationTag) return false
          continue
        }
      }
      if (answer ? answer.isValid : isPassed(check)) continue

      const { onAction } = check
      if (onAction?.type === FieldType.Validation) {
        const tags = [onAction.value].flat() as string[]
        const further = tags.flatMap(tag => createValidation(editor.config.validationMap[tag], tag) ?? [])
        if (further.length > 0) return this.run(record, [...further, ...left.slice(index + 1)], pending)
        continue
      }
      if (!onAction?.type && !onAction?.errorMessage && !answer?.message) continue
      this.step.setError(record.name, this.messageOf(record, check, answer), check)
      return false
    }
    this.step.setError(record.name, '')
    return true
  }

  private messageOf({ field }: FieldRecord, check: Validation, answer?: CheckAnswer): string {
    const { editor } = this.step
    const { locale } = editor.appStateStore
    const { type, ...templates } = check.onAction?.errorMessage ?? {}
    const template = (answer?.message ?? templates)[locale] ?? ''
    return fillErrorWithValues(template, field.label ?? '', check.valueFor(editor.listing), type)
  }

  /** Runs a remote check, once for each value unless the server can't be reached. */
  private ask(record: FieldRecord, check: Validation): Promise<void> {
    const { editor } = this.step
    const { opening } = editor
    const tag = check.validationTag
    const value = this.valueOf(record)
    const running = record.asked.get(tag)
    if (running && comparer.structural(running.value, value)) return running.end
    const question = async () => {
      const verdict = await check.isValid(value, editor.listing, record.data, this.act(record))
      const isNewest = record.asked.get(tag)?.end === end
      if (isNewest) record.asked.delete(tag)
      if (opening.isOver || !isNewest || !comparer.structural(this.valueOf(record), value)) return
      const answer = typeof verdict === 'object' ? verdict : { isValid: verdict }
      record.answers.set(tag, { value, answer })
      answer.apply?.(editor)
    }
    const end = Promise.resolve().then(question)
    record.asked.set(tag, { value, end })
    return end
  }

  private forgetFailures({ answers }: FieldRecord) {
    for (const [tag, { answer }] of answers) if (answer.isUnanswered) answers.delete(tag)
  }

  /** Reads the value from the listing, without a default. */
  private valueOf = ({ serializer, value }: FieldRecord) =>
    serializer ? serializer.deserialize(this.step.editor.listing) : value

  private act =
    (record: FieldRecord): FieldAction =>
    (action, names, value) => {
      for (const name of names) {
        const found = name === 'self' ? record : this.step.getRecord(name)
        if (found) this.step.attributeAction(found, action, value)
      }
    }
}

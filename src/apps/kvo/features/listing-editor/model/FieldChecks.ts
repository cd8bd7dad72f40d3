import { comparer, runInAction } from 'mobx'
import { afterChecks } from '../rules/afterChecks'
import { FieldType } from '../rules/kinds'
import type { RuledStep } from '../rules/RuledForm'
import { Condition } from '../rules/validation/Condition'
import { createValidation } from '../rules/validation/createValidation'
import { fillErrorWithValues } from '../rules/validation/fillErrorWithValues'
import type { CheckResult, FieldAction, Validation } from '../rules/validation/Validation'
import type { Editor } from './Editor'
import type { FieldRecord } from './FieldRecord'

/** How long the agent has to stop typing before checks on the server start, in ms. */
const remoteCheckDelay = 700

interface CheckedStep extends RuledStep {
  readonly editor: Editor
  getRecord(name: string): FieldRecord | undefined
  setError(name: string, message: string, validation?: Validation): void
  attributeAction(record: FieldRecord, type: FieldType, value: unknown): void
}

/** Validates the fields of a step. Uses the values in the listing, so that fields don't have to be rendered. */
export class FieldChecks {
  constructor(private readonly step: CheckedStep) {}

  /** Validates a field while the agent edits it. Checks on the server wait until the agent stops typing. */
  validateWhileEditing(record: FieldRecord): void {
    clearTimeout(record.checkTimer)
    const { editor } = this.step
    const { session } = editor
    const value = this.valueOf(record)
    for (const { value: known, result } of record.remoteResults.values()) {
      // If the agent enters a value again that was already checked, apply the check's changes to the listing again.
      if (comparer.structural(known, value)) result.apply?.(editor)
    }
    if (this.validateKnown(record).pending.length === 0) return
    record.checkTimer = setTimeout(() => {
      if (session.isClosed) return
      // Only run the checks that are still pending, because a save may have run the others meanwhile.
      const running = this.validateKnown(record).pending.map(check => this.runRemoteCheck(record, check))
      if (running.length > 0) void Promise.all(running).then(() => this.validateKnown(record))
    }, remoteCheckDelay)
  }

  /** Validates the visible fields, including remote checks. Every field shows its own error. */
  async validateAll(records: readonly FieldRecord[]): Promise<boolean> {
    const { session } = this.step.editor
    for (const record of records) this.clearFailedChecks(record)
    for (;;) {
      const verdicts = records
        .filter(({ isVisible }) => isVisible)
        .map(record => ({ record, ...this.validateKnown(record) }))
      const running = verdicts.flatMap(({ record, pending }) =>
        pending.map(check => this.runRemoteCheck(record, check))
      )
      if (running.length === 0) return verdicts.every(({ isValid }) => isValid)
      await Promise.all(running)
      if (session.isClosed) return false
    }
  }

  /**
   * Validates a field with local checks and stored results of remote checks. Also returns the remote checks that still
   * have to run for this value.
   */
  validateKnown(record: FieldRecord): { isValid: boolean; pending: Validation[] } {
    const pending: Validation[] = []
    const isValid = runInAction(() => this.run(record, record.validations, pending))
    runInAction(() => afterChecks(this.step, record))
    return { isValid, pending }
  }

  private run(record: FieldRecord, checks: readonly Validation[], pending: Validation[]): boolean {
    const { editor, errors } = this.step
    const value = this.valueOf(record)
    const isPassed = (check: Validation) =>
      check.isValid(value, editor.listing, record.data, this.applyAction(record)) === true
    const [first, ...others] = checks
    const canEndHere = first?.is === Condition.IgnoreRestValidationIf
    const left = canEndHere ? others : checks
    if (canEndHere && isPassed(first)) {
      this.step.setError(record.name, '')
      return true
    }
    for (const [index, check] of left.entries()) {
      let result: CheckResult | undefined
      if (check.isRemote) {
        const known = record.remoteResults.get(check.validationTag)
        if (known && comparer.structural(known.value, value)) result = known.result
        else {
          pending.push(check)
          const error = errors.get(record.name)
          // Keep the server's error about the previous value until the new one has been checked.
          if (error?.message && error.validationTag === check.validationTag) return false
          continue
        }
      }
      if (result ? result.isValid : isPassed(check)) continue

      const { onAction } = check
      if (onAction?.type === FieldType.Validation) {
        const tags = [onAction.value].flat() as string[]
        const further = tags.flatMap(tag => createValidation(editor.config.validationMap[tag], tag) ?? [])
        if (further.length > 0) return this.run(record, [...further, ...left.slice(index + 1)], pending)
        continue
      }
      if (!onAction?.type && !onAction?.errorMessage && !result?.message) continue
      this.step.setError(record.name, this.messageOf(record, check, result), check)
      return false
    }
    this.step.setError(record.name, '')
    return true
  }

  private messageOf({ field }: FieldRecord, check: Validation, result?: CheckResult): string {
    const { editor } = this.step
    const { locale } = editor.appStateStore
    const { type, ...templates } = check.onAction?.errorMessage ?? {}
    const template = (result?.message ?? templates)[locale] ?? ''
    return fillErrorWithValues(template, field.label ?? '', check.valueFor(editor.listing), type)
  }

  /** Runs a remote check, and stores the result. The same value is only checked again if the server didn't respond. */
  private runRemoteCheck(record: FieldRecord, check: Validation): Promise<void> {
    const { editor } = this.step
    const { session } = editor
    const tag = check.validationTag
    const value = this.valueOf(record)
    const running = record.runningChecks.get(tag)
    if (running && comparer.structural(running.value, value)) return running.end
    const execute = async () => {
      const verdict = await check.isValid(value, editor.listing, record.data, this.applyAction(record))
      const isNewest = record.runningChecks.get(tag)?.end === end
      if (isNewest) record.runningChecks.delete(tag)
      if (session.isClosed || !isNewest || !comparer.structural(this.valueOf(record), value)) return
      const result = typeof verdict === 'object' ? verdict : { isValid: verdict }
      record.remoteResults.set(tag, { value, result })
      result.apply?.(editor)
    }
    const end = Promise.resolve().then(execute)
    record.runningChecks.set(tag, { value, end })
    return end
  }

  private clearFailedChecks({ remoteResults }: FieldRecord) {
    for (const [tag, { result }] of remoteResults) if (result.hasNoResponse) remoteResults.delete(tag)
  }

  /** Reads the value from the listing, without a default. */
  private valueOf = ({ serializer, value }: FieldRecord) =>
    serializer ? serializer.deserialize(this.step.editor.listing) : value

  private applyAction =
    (record: FieldRecord): FieldAction =>
    (action, names, value) => {
      for (const name of names) {
        const found = name === 'self' ? record : this.step.getRecord(name)
        if (found) this.step.attributeAction(found, action, value)
      }
    }
}

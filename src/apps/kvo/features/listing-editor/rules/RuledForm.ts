import type { Locale } from '../../../base/constants/build'
import type { ListingRecord } from '../record/ListingRecord'

// Interfaces through which the rules access the editor, its steps and its fields.

export interface RuledEditor {
  readonly appStateStore: { readonly locale: Locale }
  readonly listing: ListingRecord
  isPostalCodeValid: boolean
  edit(change: (listing: ListingRecord) => void): void
  /** Updates the fields from the listing. */
  refreshFields(): void
  show(): Promise<void>
}

export interface RuledField {
  readonly name: string
  readonly isVisible: boolean
  readonly validations: readonly { is?: string; validationTag: string }[]
}

export interface RuledStep {
  readonly editor: RuledEditor
  readonly errors: { get(name: string): { message: string; validationTag?: string } | undefined }
  getRecord(name: string): RuledField | undefined
  setError(name: string, message: string): void
}

import type { DataScreen } from '../model/DataScreen'
import type { FieldRecord } from '../model/FieldRecord'

/** What the checks of one field say about others. Called after each run of a field's checks. */
export function afterChecks(_step: DataScreen, _record: FieldRecord): void {}

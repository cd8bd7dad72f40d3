import type { Writable } from '@core/database/entity'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'

export function clearFields(
  draft: Writable<ListingCreationEntity>,
  fields: readonly (keyof ListingCreationEntity)[]
): void {
  for (const field of fields) draft[field] = undefined
}

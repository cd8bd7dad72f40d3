import { singleton } from '@core/container/container'
import type { Writer } from './entity'
import { ListingRuleEntity } from './ListingRuleEntity'
import { NonPersistentDatabase } from './NonPersistentDatabase'
import type { Table } from './Table'

/** Stores the listing service's validation rules for headlines and fields. */
@singleton(NonPersistentDatabase)
export class ListingRuleDao {
  private readonly rules: Table<ListingRuleEntity>

  constructor(private database: NonPersistentDatabase) {
    this.rules = database.table(ListingRuleEntity)
  }

  get(fields: string[]): Promise<ListingRuleEntity[]> {
    return this.rules.fetch({ field: fields })
  }

  /** Resolves to the rules of these fields for a property type and a listing type. Fields without a rule are null. */
  async getMultipleFieldValidation(
    fieldNames: string[],
    propertyTypeCode: string,
    listingTypeCode: string
  ): Promise<Record<string, ListingRuleEntity | null>> {
    const rules = await this.rules.fetch({ fieldName: fieldNames, propertyTypeCode, listingTypeCode })
    return Object.fromEntries(fieldNames.map(name => [name, rules.find(rule => rule.fieldName === name) ?? null]))
  }

  inserts(...writers: Writer<ListingRuleEntity>[]): Promise<void> {
    return this.database.write(write => write.createAll(ListingRuleEntity, writers))
  }

  async hasRecords(): Promise<boolean> {
    return (await this.rules.count()) > 0
  }
}

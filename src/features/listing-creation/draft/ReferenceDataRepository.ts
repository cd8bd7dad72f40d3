import { singleton } from '@core/container/container'
import { ReferenceDataDao } from '@core/database/ReferenceDataDao'
import type { ReferenceDataEntity } from '@core/database/ReferenceDataEntity'
import { ReferenceApi, type ReferenceItem } from '@service/wrapper-listings/ReferenceApi'
import { defer, type Observable } from 'rxjs'
import { ApiFailureError, withApiName } from './ApiFailureError'
import { sharedRun } from './sharedRun'

type ReferenceRow = ReferenceItem & { type: string }

const roomCounts = ['bedrooms', 'bathrooms', 'extrarooms']

/** Loads the options for the editor's fields, such as property types. They are fetched once per launch. */
@singleton(ReferenceDataDao, ReferenceApi)
export class ReferenceDataRepository {
  private readonly fillOnce = sharedRun(() => this.fill())

  constructor(
    private rows: ReferenceDataDao,
    private api: ReferenceApi
  ) {}

  get(types: string[]): Promise<ReferenceDataEntity[]> {
    return this.rows.get(types)
  }

  fetchIfEmpty(): Observable<void> {
    return defer(this.fillOnce)
  }

  /** Reduces the description of a room count to its digits and "+", as in "5+". */
  transformRooms({ code, description, ...item }: ReferenceItem, type: string): ReferenceRow {
    const count = code === '0' ? '0' : (description ?? '').replace(/[^\d+]+/g, '')
    return { ...item, code, description: code === '-1' ? description : count, type }
  }

  private async fill() {
    if (await this.rows.hasRecords()) return
    const references = await withApiName('References', this.api.getReference())
    const lists = Object.entries(references ?? {}).filter(([, items]) => Array.isArray(items))
    if (lists.length === 0) throw new ApiFailureError('References', new Error('The response contains no options'))
    const rows = lists.flatMap(([type, items]) =>
      items.map(item => (roomCounts.includes(type) ? this.transformRooms(item, type) : { ...item, type }))
    )
    await this.rows.inserts(
      ...rows.map(({ type, code, description, parentCode, parentName }) => (row: object) => {
        Object.assign(row, { type, code, description, parentCode, parentName })
      })
    )
  }
}

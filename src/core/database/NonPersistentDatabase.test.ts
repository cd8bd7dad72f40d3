import { openDatabaseAsync } from 'expo-sqlite'
import { EntitlementEntity } from './EntitlementEntity'
import { ListingCreationEntity } from './ListingCreationEntity'
import { ListingRuleEntity } from './ListingRuleEntity'
import { NonPersistentDatabase, StuckWriteError } from './NonPersistentDatabase'
import { ReferenceDataEntity } from './ReferenceDataEntity'
import { UserEntity } from './UserEntity'

let database: NonPersistentDatabase
beforeEach(() => {
  database = new NonPersistentDatabase('app')
})

/** Reads the stored rows directly, past the cached records. */
async function storedRows(table: string) {
  const file = await openDatabaseAsync(':memory:')
  const statement = await file.prepareAsync(`SELECT * FROM "${table}"`)
  return (await statement.executeAsync([])).getAllAsync() as Promise<Record<string, unknown>[]>
}

const settle = () => new Promise(resolve => setTimeout(resolve, 5))

test.each([
  ['required text', 'accountType', [undefined, null, 7], ''],
  ['required boolean', 'canEditListing', [undefined, null, 'yes', 1], false],
  ['optional text', 'accountSubType', [undefined, null, 7], null],
  ['optional number', 'overlappedUserId', [undefined, null, '7', Number.NaN], null]
] as const)(
  'a %s column without a value, or with one of another type, reads as its empty value',
  async (_, field, values, empty) => {
    for (const value of values) {
      const user = await database.write(write =>
        write.create(UserEntity, user =>
          Object.assign(user, { accountType: 'A', canEditListing: true }, { [field]: value })
        )
      )
      expect(user[field]).toBe(empty)
      expect((await database.table(UserEntity).fetch({ id: user.id }))[0]).toEqual(user)
    }
  }
)

test('reads an empty JSON field as undefined, and a stored null as null', async () => {
  const rules = database.table(ListingRuleEntity)
  const { id } = await database.write(write =>
    write.create(ListingRuleEntity, rule => {
      rule.steps = null
      rule.validation = { min: 1, max: null }
    })
  )
  expect(await rules.fetch()).toEqual([
    expect.objectContaining({ steps: undefined, validation: { min: 1, max: null } })
  ])

  const file = await openDatabaseAsync(':memory:')
  await file.execAsync(`UPDATE "validationRule" SET "steps" = 'null' WHERE "id" = '${id}'`)
  expect((await rules.fetch())[0]!.steps).toBeNull()
})

test('returns a draft exactly as it was stored, both from the cache and from the database', async () => {
  const values = {
    listingId: 24100001,
    hdbEstate: '07',
    parkingFee: 'S$ 120',
    datesAuction: '2026-03-01T00:00:00.000Z',
    priceValue: 3_500_000_000,
    latitude: 1.2966,
    cobroke: false,
    projectName: '',
    unitDetailsFeatures: `ARCON,"BALCONY'`,
    mediaListing: [{ id: 1, sortOrder: 1, caption: 'ห้องนั่งเล่น' }],
    mediaExcluded: []
  }
  const draft = await database.write(write =>
    write.create(ListingCreationEntity, draft => Object.assign(draft, values, { notAField: 1 }))
  )
  expect(draft).toEqual({ ...ListingCreationEntity.blank, ...values, id: draft.id })
  expect(await database.table(ListingCreationEntity).fetch()).toEqual([draft])
})

test('stores only what a writer changes, and only in the changed columns', async () => {
  const first = await database.write(write => write.create(UserEntity, user => Object.assign(user, { umstid: 'a' })))
  const file = await openDatabaseAsync(':memory:')
  await file.execAsync(`UPDATE "user" SET "packageInfoCode" = 'kept'`)

  const next = await database.write(write =>
    write.update(UserEntity, first, user => {
      user.umstid = 'b'
      user.id = 'another key'
    })
  )
  expect(first.umstid).toBe('a')
  expect(next).toEqual({ ...first, umstid: 'b' })
  expect(await storedRows('user')).toEqual([
    expect.objectContaining({ id: first.id, umstid: 'b', packageInfoCode: 'kept' })
  ])
})

test('notifies observers once a write has ended, and completes when the record is removed', async () => {
  const users = database.table(UserEntity)
  const emitted: unknown[] = []
  let user = await database.write(write => write.create(UserEntity, () => undefined))
  users.observe(user.id).subscribe({ next: ({ umstid }) => emitted.push(umstid), complete: () => emitted.push('end') })
  expect(emitted).toEqual([''])

  await database.write(async write => {
    user = await write.update(UserEntity, user, next => Object.assign(next, { umstid: 'a' }))
    user = await write.update(UserEntity, user, next => Object.assign(next, { umstid: 'b' }))
    await settle()
    expect(emitted).toEqual([''])
  })
  expect(emitted).toEqual(['', 'b'])

  await database.write(write => write.update(UserEntity, user, next => Object.assign(next, { umstid: 'b' })))
  await database.write(write => write.remove(UserEntity, user))
  expect(emitted).toEqual(['', 'b', 'end'])
})

test('an observed count emits the current count first, then each new one', async () => {
  const emitted: number[] = []
  database
    .table(EntitlementEntity)
    .observeCount({ userId: 7 })
    .subscribe(count => emitted.push(count))
  const create = (userId: number) =>
    database.write(write => write.create(EntitlementEntity, row => Object.assign(row, { userId })))
  await create(7)
  await create(8)
  await create(7)
  await settle()
  expect(emitted).toEqual([0, 1, 2])
})

test('returns records in the order in which they were stored, also through an index', async () => {
  const userIds = [8, 7, 9, 7]
  await database.write(write =>
    write.createAll(
      EntitlementEntity,
      userIds.map(userId => row => void Object.assign(row, { userId }))
    )
  )
  const found = await database.table(EntitlementEntity).fetch({ userId: userIds })
  expect(found.map(({ userId }) => userId)).toEqual(userIds)
})

test('runs writes one at a time, and keeps what a write stored before it failed', async () => {
  const log: string[] = []
  const failing = database.write(async write => {
    await write.create(UserEntity, user => Object.assign(user, { id: '1' }))
    await settle()
    log.push('first')
    await write.create(UserEntity, user => Object.assign(user, { id: '1' }))
  })
  const next = database.write(async () => log.push('second'))
  await expect(failing).rejects.toThrow('UNIQUE')
  await next
  expect(log).toEqual(['first', 'second'])
  expect(await database.table(UserEntity).count()).toBe(1)
})

test('a write that waits for another one fails, stores nothing more, and does not block others', async () => {
  const create = (id: string) => database.write(write => write.create(UserEntity, user => Object.assign(user, { id })))
  let rest: Promise<unknown> | undefined
  const outer = database.write(async write => {
    await write.create(UserEntity, user => Object.assign(user, { id: 'outer' }))
    rest = create('inner').then(() => write.create(UserEntity, user => Object.assign(user, { id: 'late' })))
    await rest
  })
  const other = create('other')
  await expect(outer).rejects.toThrow(StuckWriteError)
  await expect(rest).rejects.toThrow(StuckWriteError)
  await other
  expect((await database.table(UserEntity).fetch()).map(({ id }) => id).sort()).toEqual(['inner', 'other', 'outer'])
})

test('stores all rows of a batch or none, and never returns half of it', async () => {
  const values = database.table(ReferenceDataEntity)
  const rows = (count: number, lastId?: string) =>
    Array.from({ length: count }, (_, index) => (row: { id?: string | null; type?: string | null }) => {
      row.type = 'bedrooms'
      row.id = index === count - 1 && lastId ? lastId : undefined
    })
  const batch = database.write(write => write.createAll(ReferenceDataEntity, rows(250, 'last')))
  const seen = new Set<number>()
  for (let read = 0; read < 5; read += 1) seen.add(await values.count())
  await batch
  seen.add(await values.count())
  expect([...seen].filter(count => count !== 0)).toEqual([250])

  await expect(database.write(write => write.createAll(ReferenceDataEntity, rows(250, 'last')))).rejects.toThrow()
  expect(await values.count({ type: ['bedrooms', 'bathrooms'] })).toBe(250)
  expect(await values.count({ type: [] })).toBe(0)
})

test('a reset and a new launch both leave every table empty', async () => {
  const fill = () => database.write(write => write.create(UserEntity, user => Object.assign(user, { id: '1' })))
  const ended = jest.fn()
  await fill()
  database.table(UserEntity).observe('1').subscribe({ complete: ended })
  await settle()
  await database.reset()
  expect(ended).toHaveBeenCalled()
  expect(await database.table(UserEntity).get('1')).toBeUndefined()

  await fill()
  const next = new NonPersistentDatabase('app')
  await next.reset()
  expect(await next.table(UserEntity).count()).toBe(0)
})

test('fails with its name and the cause if the storage cannot be set up, and tries again next time', async () => {
  const sqlite = jest.requireMock('expo-sqlite')
  const open = jest.spyOn(sqlite, 'openDatabaseAsync').mockRejectedValue(new Error('disk is full'))
  await database.reset()
  await expect(database.table(UserEntity).find('1')).rejects.toThrow('Database app: disk is full')
  await expect(database.write(write => write.clear(UserEntity))).rejects.toThrow('Database app: disk is full')
  open.mockRestore()
  expect(await database.table(UserEntity).count()).toBe(0)
})

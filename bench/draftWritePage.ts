/*
 * Times batches of draft writes through `ListingDao` and batches of plain updates to a separate
 * SQLite table, and reports the ratio. `prepareOurs` and `prepareBare` each set up their storage
 * once and return a function that times one batch. `measure` calls these in turn, and is what the
 * page offers on `window`.
 */
import 'reflect-metadata'
import { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import { NonPersistentDatabase } from '@core/database/NonPersistentDatabase'
import { createSqlite } from '@platform/storage/sqliteInPage'
import { registerRootComponent } from 'expo'
import { median } from './median'

// Compares writing one answer into the draft, with three observers, with the bare SQL statement.
const writes = 500
const observers = 3

/**
 * Awaits each write before the next and returns the average time in ms. Values run from 1 to 500
 * in each batch, so even the first write of a later batch changes the stored value.
 */
async function timeOf(run: (value: number) => Promise<unknown>): Promise<number> {
  const start = performance.now()
  for (let value = 1; value <= writes; value++) await run(value)
  return (performance.now() - start) / writes
}

async function prepareOurs() {
  const listings = new ListingDao(new NonPersistentDatabase('bench'))
  const { id } = await listings.upsertListing()
  let notified = 0
  for (let observer = 0; observer < observers; observer++) listings.observe(id).subscribe(() => notified++)
  await listings.get(id)
  return async () => {
    // Drops the notifications from before this batch, such as those of the previous one.
    notified = 0
    const time = await timeOf(value =>
      listings.upsertListing(id, draft => {
        draft.priceValue = value
      })
    )
    // Expects exactly 500 × 3 = 1500. With fewer, the measured time would leave out part of the
    // observers' work.
    if (notified !== writes * observers) throw new Error(`The observers were notified ${notified} times`)
    return time
  }
}

async function prepareBare() {
  const sqlite = await createSqlite()
  // The first column becomes the primary key. It has to be `id`, as the statements below use that
  // name.
  const [id, ...columns] = ListingCreationEntity.columns.keys()
  await sqlite.exec(`CREATE TABLE draft (${id} TEXT PRIMARY KEY, ${columns.join()})`)
  await sqlite.run('INSERT INTO draft (id) VALUES (?)', ['1'])
  return () => timeOf(value => sqlite.run('UPDATE draft SET priceValue = ? WHERE id = ?', [value, '1']))
}

/** Resolves to the median of how many times as long as the bare statement a write takes. */
async function measure(runs: number) {
  const [ours, bare] = await Promise.all([prepareOurs(), prepareBare()])
  const ratios: number[] = []
  for (let run = -5; run < runs; run++) {
    // The elements are evaluated in order, so the second batch starts only after the first has
    // ended and they don't compete.
    const [one, other] = [await ours(), await bare()]
    // The first runs only warm the page up.
    if (run >= 0) ratios.push(one / other)
  }
  return { ratio: median(ratios) }
}

Object.assign(window, { measure })
registerRootComponent(() => null)

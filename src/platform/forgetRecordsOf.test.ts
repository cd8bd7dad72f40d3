import { asyncStore } from './asyncStore'
import { forgetRecordsOf } from './forgetRecordsOf'
import { openProtectedStore } from './protectedStore'

test('deletes an agent’s records, and keeps those of others', async () => {
  for (const key of ['feedback_draft_510001_7', 'feedback_draft_5100011_7']) await asyncStore.setItem(key, '{}')
  await forgetRecordsOf('510001')
  expect(openProtectedStore('async').keys()).toEqual(['feedback_draft_5100011_7'])
})

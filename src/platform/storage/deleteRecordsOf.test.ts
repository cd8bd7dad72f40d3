import { asyncStore } from './asyncStore'
import { deleteRecordsOf } from './deleteRecordsOf'
import { openProtectedStore } from './protectedStore'

test('deletes an agent’s records, and keeps those of others', async () => {
  for (const key of ['feedback_draft_510001_7', 'feedback_draft_5100011_7']) await asyncStore.setItem(key, '{}')
  await deleteRecordsOf('510001')
  expect(openProtectedStore('async').keys()).toEqual(['feedback_draft_5100011_7'])
})

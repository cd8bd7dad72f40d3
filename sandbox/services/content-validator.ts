import type { Content, WordListResponse } from '@service/content-validator/ContentValidatorApi'
import { errorResponse, service } from '../service'

/** Matches phrases in listings that exclude people by their origin. */
const wordList =
  /\b(?:no (?:foreigners|indians?|malays?|chinese|africans)|(?:chinese|malays?|indians?|locals?) only)\b|ไม่รับต่างชาติ/i

export const contentValidator = service()

contentValidator.post('/v1/:market{sg|my|th}/contents/contains/wordLists/racist', async c => {
  const { contents } = (await c.req.json()) as { contents: Content[] }
  if (!contents?.length) return errorResponse(c, 400, 'NO_CONTENTS', 'There is nothing to check')
  return c.json({ contain: contents.some(({ value }) => wordList.test(value)) } satisfies WordListResponse)
})

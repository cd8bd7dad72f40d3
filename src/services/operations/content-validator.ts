import { ContentValidatorApi } from '../content-validator/ContentValidatorApi'
import type { DescribeOperations } from './Operations'

export const contentValidator: DescribeOperations = ({ get, region }) => {
  const content = { key: 'description' as const, value: 'A quiet home near the park' }
  return {
    address: 'content-validator',
    operations: [
      [
        () => get(ContentValidatorApi).checkRacistWords(content),
        `POST v1/${region}/contents/contains/wordLists/racist`,
        { contents: [content] }
      ]
    ]
  }
}

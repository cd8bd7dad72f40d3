import type { UploadCardText } from '@feature/listing-creation/gallery/upload-cards/cardStates'
import type { FormatMessage, MessageValues } from '../../../../base/contexts/useLocalize'

type Dotted<T extends string> = T extends `${infer Name}_singular`
  ? `${Name}.singular`
  : T extends `${infer Name}_plural`
    ? `${Name}.plural`
    : T

/** The shared cards separate their text keys only with underscores, this flow's text IDs also with dots. */
type IdOf<T extends string> = T extends `${infer Card}_sub_heading_${infer Rest}`
  ? `${Card}.sub_heading.${Dotted<Rest>}`
  : never

const idOf = (key: UploadCardText) =>
  key.replace('_sub_heading_', '.sub_heading.').replace(/_(singular|plural)$/, '.$1') as IdOf<UploadCardText>

/** Lets the shared cards use this flow's texts. */
export const createCardTranslator =
  (formatMessage: FormatMessage) =>
  (key: UploadCardText, values?: Record<string, unknown>): string =>
    formatMessage({ id: idOf(key) }, values as MessageValues)

import type { UploadCardText } from '@feature/listing-creation/gallery/upload-cards/cardStates'
import type { FormatMessage, MessageValues } from '../../../../base/contexts/useLocalize'

type Dotted<T extends string> = T extends `${infer Name}_singular`
  ? `${Name}.singular`
  : T extends `${infer Name}_plural`
    ? `${Name}.plural`
    : T

/**
 * Converts a text key of the shared upload cards, such as "x_sub_heading_y", to this flow's text ID, "x.sub_heading.y".
 */
type IdOf<T extends string> = T extends `${infer Card}_sub_heading_${infer Rest}`
  ? `${Card}.sub_heading.${Dotted<Rest>}`
  : never

const idOf = (key: UploadCardText) =>
  key.replace('_sub_heading_', '.sub_heading.').replace(/_(singular|plural)$/, '.$1') as IdOf<UploadCardText>

/** Returns the function that translates the texts of the shared upload cards. */
export const createCardTranslator =
  (formatMessage: FormatMessage) =>
  (key: UploadCardText, values?: Record<string, unknown>): string =>
    formatMessage({ id: idOf(key) }, values as MessageValues)

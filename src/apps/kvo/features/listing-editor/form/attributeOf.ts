import type { Attributes } from '../model/FieldRecord'
import type { TypeOfAttributes } from '../rules/kinds'
import { normalizeAttributeValue } from './values'

/** What the rules tell a component; nothing when they do not mention it. */
export function attributeOf(attributes: Attributes, kind: TypeOfAttributes): string | undefined {
  const attribute = [attributes[kind]].flat()[0]
  return attribute && String(normalizeAttributeValue(attribute.value) ?? '')
}

import type { Attributes } from '../model/FieldRecord'
import type { TypeOfAttributes } from '../rules/kinds'
import { normalizeAttributeValue } from './values'

/** Returns an attribute's value as text, or undefined if the rules don't set the attribute. */
export function attributeOf(attributes: Attributes, kind: TypeOfAttributes): string | undefined {
  const attribute = [attributes[kind]].flat()[0]
  return attribute && String(normalizeAttributeValue(attribute.value) ?? '')
}

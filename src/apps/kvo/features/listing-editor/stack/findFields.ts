import type { FieldRecord } from '../model/FieldRecord'

const hasName = ({ tag, field }: FieldRecord, name: string) => [tag, field.name].includes(name)

const containsField = ({ childrens = [] }: FieldRecord, name: string): boolean =>
  childrens.some(child => hasName(child, name) || containsField(child, name))

/**
 * Returns the index of the field, or of the group that contains it. Returns -1 if there is none, or if it is excluded.
 */
export const findCurrentFieldIndex = (
  fields: readonly FieldRecord[],
  name: string,
  excluded: readonly string[] = []
): number =>
  fields.findIndex(field => containsField(field, name) || (hasName(field, name) && !excluded.includes(field.name)))

/** Finds a field by its name. If a group and a field in it have the same name, returns the field in the group. */
export function findFieldById(fields: readonly FieldRecord[], name: string | undefined): FieldRecord | undefined {
  if (!name) return undefined
  for (const field of fields) {
    const found = findFieldById(field.childrens ?? [], name) ?? (hasName(field, name) ? field : undefined)
    if (found) return found
  }
  return undefined
}

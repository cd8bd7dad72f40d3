import type { FieldRecord } from '../model/FieldRecord'

const hasName = ({ tag, field }: FieldRecord, name: string) => [tag, field.name].includes(name)

const containsField = ({ childrens = [] }: FieldRecord, name: string): boolean =>
  childrens.some(child => hasName(child, name) || containsField(child, name))

/** Returns the index of the field or its group, or -1 if it is excluded or missing. */
export const findCurrentFieldIndex = (
  fields: readonly FieldRecord[],
  name: string,
  excluded: readonly string[] = []
): number =>
  fields.findIndex(field => containsField(field, name) || (hasName(field, name) && !excluded.includes(field.name)))

/** Finds a field by its name. If a group and its member share the name, the member wins. */
export function findFieldById(fields: readonly FieldRecord[], name: string | undefined): FieldRecord | undefined {
  if (!name) return undefined
  for (const field of fields) {
    const found = findFieldById(field.childrens ?? [], name) ?? (hasName(field, name) ? field : undefined)
    if (found) return found
  }
  return undefined
}

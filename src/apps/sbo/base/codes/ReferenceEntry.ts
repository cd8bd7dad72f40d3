interface CodeAndDescription {
  code: number
  description: string
}

/** One row of a reference list. */
export interface ReferenceEntry extends CodeAndDescription {
  /** Group of a property type. */
  parent?: CodeAndDescription | null
  children?: CodeAndDescription[] | null
  remark?: string | null
}

export interface ReferenceGroup {
  name: string
  values: ReferenceEntry[]
}

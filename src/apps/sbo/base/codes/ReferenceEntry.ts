interface CodeAndDescription {
  code: number
  description: string
}

/** One row of a reference list. */
export interface ReferenceEntry extends CodeAndDescription {
  /** Of a property type: its group. */
  parent?: CodeAndDescription | null
  children?: CodeAndDescription[] | null
  remark?: string | null
}

export interface ReferenceGroup {
  name: string
  values: ReferenceEntry[]
}

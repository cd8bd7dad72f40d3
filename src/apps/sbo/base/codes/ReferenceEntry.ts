interface CodeAndDescription {
  code: number
  description: string
}

/** An option in one of the service's reference lists, such as a property type. */
export interface ReferenceEntry extends CodeAndDescription {
  /** The group that a property type belongs to. */
  parent?: CodeAndDescription | null
  children?: CodeAndDescription[] | null
  remark?: string | null
}

export interface ReferenceGroup {
  name: string
  values: ReferenceEntry[]
}

export interface ReferenceOption {
  code: string
  description: string
}

/** An option in a hierarchical list, with the options below it. */
export interface ReferenceItem extends ReferenceOption {
  children?: ReferenceItem[]
}

export interface DistrictOption extends ReferenceOption {
  areas?: ReferenceOption[]
}

export const toOption = ({ code, description }: ReferenceOption): ReferenceOption => ({ code, description })

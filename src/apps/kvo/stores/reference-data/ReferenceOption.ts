export interface ReferenceOption {
  code: string
  description: string
}

/** An entry of a code list, at any level. */
export interface ReferenceItem extends ReferenceOption {
  children?: ReferenceItem[]
}

export interface DistrictOption extends ReferenceOption {
  areas?: ReferenceOption[]
}

export const toOption = ({ code, description }: ReferenceOption): ReferenceOption => ({ code, description })

import type { SchemaPart } from './SchemaPart'

/** Types that the other parts of the schema extend and use. */
export const common: SchemaPart = {
  schema: `
    type Query
    type Mutation
    type LocalizedText { en_GB: String, ms_MY: String }
    type Reference {
      code: Int
      description: String
      label: String
      text: String
      remark: String
      parent: Reference
      children: [Reference!]
    }`
}

export const english = (text: string) => ({ en_GB: text })

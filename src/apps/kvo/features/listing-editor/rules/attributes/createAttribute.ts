import type { AttributeRule } from '../RuleSet'
import { Attribute } from './Attribute'

const classes: Partial<Record<string, new (rule: AttributeRule) => Attribute>> = {}

export const createAttribute = (rule: AttributeRule | undefined): Attribute | undefined =>
  rule && new (classes[rule.is] ?? Attribute)(rule)

import * as texts from '../texts/th/fields'
import { createRuleSet } from './createRuleSet'

export default createRuleSet('th', texts)

import * as texts from '../texts/en/fields'
import { createRuleSet } from './createRuleSet'

export default createRuleSet('my', texts)

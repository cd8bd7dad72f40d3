import { FieldTags } from '../kinds'
import { ExistingPostalFormatter } from './ExistingPostalFormatter'
import { type Formatter, ValueFormatter } from './Formatter'

export const createFormatter = (formatter?: string): Formatter =>
  formatter === FieldTags.ExistingPostalCode ? new ExistingPostalFormatter() : new ValueFormatter()

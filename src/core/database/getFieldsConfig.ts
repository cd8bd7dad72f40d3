import { BuildProfile } from '@platform/build/BuildProfile'
import type { FieldConfig } from './fieldRules'
import { profileConfigs } from './profileConfigs'

/** The fields of a listing in a market, and when each one is shown. */
export const getFieldsConfig = (profile?: BuildProfile): FieldConfig[] =>
  ((profile && profileConfigs[profile]) ?? profileConfigs[BuildProfile.Malaysia]).fieldsConfig

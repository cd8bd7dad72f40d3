import { BuildProfile } from '@platform/BuildProfile'
import type { FieldConfig } from './fieldRules'
import { profileConfigs } from './profileConfigs'

/** Which fields a listing has in a market, and when each of them shows. */
export const getFieldsConfig = (profile?: BuildProfile): FieldConfig[] =>
  ((profile && profileConfigs[profile]) ?? profileConfigs[BuildProfile.Malaysia]).fieldsConfig

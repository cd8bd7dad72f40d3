import type { AppState } from '../../../../stores/AppState'
import type { ReferenceDataCodeType } from '../kinds'
import { ReferenceData } from './ReferenceData'

const classes: Partial<Record<string, typeof ReferenceData>> = {}

export const createReferenceData = (
  code: string,
  parentCode: string | undefined,
  appStateStore: AppState,
  codeType?: ReferenceDataCodeType
): ReferenceData => new (classes[codeType ?? ''] ?? ReferenceData)(code, codeType, parentCode, appStateStore)

import type { AppState } from '../../../../stores/AppState'
import { ReferenceDataCodeType } from '../kinds'
import { ReferenceData } from './ReferenceData'
import {
  BumiLotOptions,
  CommercialListingTypeReferenceData,
  FieldOrStoredReferenceData,
  FieldReferenceData,
  GeoAreas,
  GeoDistrictsReferenceData,
  GeoRegionsReferenceData,
  HighCeilingOptions,
  LimitedFloors,
  LiveTourOptions,
  LocationTenureOptions,
  ParentReferenceData,
  RampOptions,
  TitleTypeOptional
} from './sources'

const classes: Record<ReferenceDataCodeType, typeof ReferenceData> = {
  [ReferenceDataCodeType.Blank]: ReferenceData,
  [ReferenceDataCodeType.DependentOnParent]: ParentReferenceData,
  [ReferenceDataCodeType.Field]: FieldReferenceData,
  [ReferenceDataCodeType.FieldOrStored]: FieldOrStoredReferenceData,
  [ReferenceDataCodeType.GeoDistricts]: GeoDistrictsReferenceData,
  [ReferenceDataCodeType.CommercialListingType]: CommercialListingTypeReferenceData,
  [ReferenceDataCodeType.GeoRegions]: GeoRegionsReferenceData,
  [ReferenceDataCodeType.GeoAreas]: GeoAreas,
  [ReferenceDataCodeType.LimitedFloors]: LimitedFloors,
  [ReferenceDataCodeType.LiveTour]: LiveTourOptions,
  [ReferenceDataCodeType.BumiLot]: BumiLotOptions,
  [ReferenceDataCodeType.LocationTenure]: LocationTenureOptions,
  [ReferenceDataCodeType.TitleTypeOptional]: TitleTypeOptional,
  [ReferenceDataCodeType.Ramp]: RampOptions,
  [ReferenceDataCodeType.HighCeiling]: HighCeilingOptions
}

/** Creates the source of a field's options. If `codeType` is unknown, the source only has the built-in lists. */
export const createReferenceData = (
  code: string,
  parentCode: string | undefined,
  appStateStore: AppState,
  codeType: ReferenceDataCodeType = ReferenceDataCodeType.Blank
): ReferenceData => new (classes[codeType] ?? ReferenceData)(code, codeType, parentCode, appStateStore)

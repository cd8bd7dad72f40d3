import { EmailsSerializer, PhoneSerializer, PlusCodeSerializer } from './cleaned'
import { AvailabilityStatusSerializer, DateSerializer, DaySerializer, YearSerializer } from './dates'
import { ElectricityOptionSerializer } from './ElectricityOptionSerializer'
import { FieldNumericSerializer } from './FieldNumericSerializer'
import { FieldSerializer } from './FieldSerializer'
import { ListingTypeSerializer, ListingTypeTHSerializer } from './listingType'
import { MediaSerializer, PropertyUsesSerializer, UnitFeaturesSerializer } from './lists'
import {
  DistrictSerializer,
  ExistingPostalCodeSerializer,
  FloorNumberSerializer,
  PostalCodeSerializer,
  RegionSerializer,
  UnitNumberSerializer
} from './location'
import {
  BumiLotOptionSerializer,
  FloorLoadingOptionSerializer,
  HighCeilingOptionSerializer,
  LiveTourOptionSerializer,
  RampOptionSerializer
} from './options'
import { PriceSerializer, PriceTypeSerializer } from './price'
import { PropertyLocationSerializer, PropertyNewLocationSerializer } from './property'
import {
  NewPropertyTypeGroupSerializer,
  PropertyTypeGroupSerializer,
  PropertyTypeSerializer,
  UnitTypeSerializer
} from './propertyType'
import type { Serializer } from './Serializer'
import { SerializerType as Kind } from './SerializerType'
import { DimensionsSerializer, FloorareaSerializer, ThaiFloorareaSerializer } from './sizes'
import {
  DescriptionIdSerializer,
  HeadlineSerializer,
  LocalisedHeadlineSerializer,
  LocalizedTextSerializer
} from './texts'
import {
  LeaseTermSerializer,
  NumberSerializer,
  RadioSerializer,
  TenancySerializer,
  TenureCodeSerializer,
  UnspecifiedFieldSerializer
} from './values'

const classes: Record<Kind, new (path: string) => Serializer> = {
  [Kind.FieldSerializerType]: FieldSerializer,
  [Kind.RadioSerializerType]: RadioSerializer,
  [Kind.FieldNumericSerializerType]: FieldNumericSerializer,
  [Kind.NumberTypeSerializer]: NumberSerializer,
  [Kind.Electricity]: ElectricityOptionSerializer,
  [Kind.LeaseTerm]: LeaseTermSerializer,
  [Kind.UnspecifiedFieldSerializerType]: UnspecifiedFieldSerializer,
  [Kind.BumiLot]: BumiLotOptionSerializer,
  [Kind.HighCeiling]: HighCeilingOptionSerializer,
  [Kind.Ramp]: RampOptionSerializer,
  [Kind.FloorLoading]: FloorLoadingOptionSerializer,
  [Kind.LiveTour]: LiveTourOptionSerializer,
  [Kind.Phone]: PhoneSerializer,
  [Kind.Emails]: EmailsSerializer,
  [Kind.PlusCode]: PlusCodeSerializer,
  [Kind.DateSerializerType]: DateSerializer,
  [Kind.Day]: DaySerializer,
  [Kind.Year]: YearSerializer,
  [Kind.AvailabilityStatus]: AvailabilityStatusSerializer,
  [Kind.HeadlineSerializerType]: HeadlineSerializer,
  [Kind.LocalizedHeadline]: LocalisedHeadlineSerializer,
  [Kind.LocalizedTextSerializerType]: LocalizedTextSerializer,
  [Kind.DescriptionId]: DescriptionIdSerializer,
  [Kind.Images]: MediaSerializer,
  [Kind.Videos]: MediaSerializer,
  [Kind.UnitFeatures]: UnitFeaturesSerializer,
  [Kind.UnitFeaturesComm]: UnitFeaturesSerializer,
  [Kind.PropertyUses]: PropertyUsesSerializer,
  [Kind.TenureCode]: TenureCodeSerializer,
  [Kind.Tenancy]: TenancySerializer,
  [Kind.ListingType]: ListingTypeSerializer,
  [Kind.ListingTypeTh]: ListingTypeTHSerializer,
  [Kind.PropertyTypeGroup]: PropertyTypeGroupSerializer,
  [Kind.NewPropertyTypeGroup]: NewPropertyTypeGroupSerializer,
  [Kind.PropertyType]: PropertyTypeSerializer,
  [Kind.UnitType]: UnitTypeSerializer,
  [Kind.PropertyLocation]: PropertyLocationSerializer,
  [Kind.PropertyNewLocation]: PropertyNewLocationSerializer,
  [Kind.RegionSerializerType]: RegionSerializer,
  [Kind.District]: DistrictSerializer,
  [Kind.Postcode]: PostalCodeSerializer,
  [Kind.ExistingPostalCodeSerializerType]: ExistingPostalCodeSerializer,
  [Kind.Floor]: FloorNumberSerializer,
  [Kind.Unit]: UnitNumberSerializer,
  [Kind.Dimensions]: DimensionsSerializer,
  [Kind.FloorArea]: FloorareaSerializer,
  [Kind.FloorAreaTh]: ThaiFloorareaSerializer,
  [Kind.Price]: PriceSerializer,
  [Kind.PriceType]: PriceTypeSerializer
}

/** Creates the serializer for the value at a path. For an unknown kind, the serializer doesn't convert the value. */
export const createSerializer = (kind: string | undefined, path: string): Serializer =>
  new (Object.hasOwn(classes, kind ?? '') ? classes[kind as Kind] : FieldSerializer)(path)

import { AirConditioningComponent } from './sections/AirConditioningComponent'
import { BuildingDetails } from './sections/BuildingDetails'
import { ConditionComponent } from './sections/ConditionComponent'
import { Electricity } from './sections/Electricity'
import { FloorDetails } from './sections/FloorDetails'
import { FurnishingComponent } from './sections/FurnishingComponent'
import { Lift } from './sections/Lift'
import { Parking } from './sections/Parking'
import { PropertyUseComponent } from './sections/PropertyUseComponent'
import { Rooms } from './sections/Rooms'
import { SellerInfo } from './sections/SellerInfo'
import { Size } from './sections/Size'
import { TenancyRules } from './sections/TenancyRules'
import { TenantEligibilityComponent } from './sections/TenantEligibilityComponent'
import { UnitFeaturesComponent } from './sections/UnitFeaturesComponent'

/** The step's questions, in order. Each one hides itself if the property doesn't need it. */
export const views = {
  Rooms,
  Size,
  FloorDetails,
  SellerInfo,
  TenancyRules,
  TenantEligibility: TenantEligibilityComponent,
  Parking,
  Furnishing: FurnishingComponent,
  Condition: ConditionComponent,
  BuildingDetails,
  PropertyUse: PropertyUseComponent,
  Electricity,
  Lift,
  UnitFeatures: UnitFeaturesComponent,
  AirCon: AirConditioningComponent
}

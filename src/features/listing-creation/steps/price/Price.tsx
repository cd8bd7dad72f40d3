import { priceEventTrackingAtom } from '../../fields/price/priceEventTrackingAtom'
import { StepScreen } from '../frame/StepScreen'
import { MaintenanceFee } from './MaintenanceFee'
import { PriceInsights } from './PriceInsights'
import { PricePerArea } from './PricePerArea'
import { PriceType } from './PriceType'
import { SaleRentPrice } from './SaleRentPrice'
import { UnitNumber } from './UnitNumber'

export const VIEWS = { PriceType, SaleRentPrice, UnitNumber, MaintenanceFee, PricePerArea, PriceInsights }

/** The step that asks for the price, and compares it with similar homes. */
export const Price = () => <StepScreen screen="Price" trackingAtom={priceEventTrackingAtom} views={VIEWS} />

import { DataScreen } from '../model/DataScreen'

export class LocationScreen extends DataScreen {}

import { DataScreen } from '../model/DataScreen'

export class UnitDetailScreen extends DataScreen {}

import { DataScreen } from '../model/DataScreen'

export class SummaryScreen extends DataScreen {}

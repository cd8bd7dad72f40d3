import { DataScreen } from '../model/DataScreen'

export class MediaDetailScreen extends DataScreen {}

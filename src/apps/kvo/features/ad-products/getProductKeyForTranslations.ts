import { ProductTypes } from '../../base/constants/adProducts'
import type { ProductSegment } from './texts/perProduct'

const segments: Partial<Record<string, ProductSegment>> = {
  [ProductTypes.Spotlight]: 'spotlight',
  [ProductTypes.RankedSpotlight]: 'spotlight',
  [ProductTypes.Zephra]: 'zephra',
  [ProductTypes.ZephraPro]: 'zephra-pro'
}

/** Returns the segment that stands for the product in text IDs. */
export const getProductKeyForTranslations = ({ productType }: { productType: string }): ProductSegment =>
  segments[productType] ?? 'boost-v2'

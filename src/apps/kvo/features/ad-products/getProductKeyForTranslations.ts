import { ProductTypes } from '../../base/constants/adProducts'
import type { ProductSegment } from './texts/perProduct'

const segments: Partial<Record<string, ProductSegment>> = {
  [ProductTypes.Spotlight]: 'spotlight',
  [ProductTypes.RankedSpotlight]: 'spotlight',
  [ProductTypes.Zephra]: 'zephra',
  [ProductTypes.ZephraPro]: 'zephra-pro'
}

/** What the ids of the product's own texts call it. */
export const getProductKeyForTranslations = ({ productType }: { productType: string }): ProductSegment =>
  segments[productType] ?? 'boost-v2'

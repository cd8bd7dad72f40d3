import { referenceData } from '../../../base/codes/referenceData'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'

const { premium, premiumPlus, featured } = referenceData.productCodes

/** Returns the colour of a tier and the text of its button. */
export function tierLogicHandler(productCode: number): { color: string; text: string } {
  if (productCode === premium || productCode === premiumPlus) {
    return { color: Colors.premium, text: translate('go_premium') }
  }
  if (productCode === featured) return { color: Colors.feature, text: translate('go_featured') }
  return { color: Colors.standard, text: translate('go_standard') }
}

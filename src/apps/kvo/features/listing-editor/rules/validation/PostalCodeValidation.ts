import { isSG } from '../../../../base/constants/build'
import { logFailure } from '../../../../base/logging/logFailure'
import { findPostalCode } from '../../../../base/network/findPostalCode'
import type { ListingRecord } from '../../record/ListingRecord'
import { hasOwnPosition } from '../defaultPosition'
import { FieldType } from '../kinds'
import type { Option } from '../options/ReferenceData'
import { type CheckResult, type FieldAction, Validation } from './Validation'
import { textOf } from './values'

/** Fields that are hidden in Singapore once the postal code is valid. There, each building has its own postal code. */
const knownByPostalCode = [
  'district',
  'hdbEstate',
  'propertyName',
  'streetName',
  'top',
  'tenureResidential',
  'tenureCommercial',
  'facilitiesResidential',
  'facilitiesResidentialMore'
]

const unreachable = {
  en: 'Server error, please try again in sometime.',
  th: 'ระบบขัดข้อง กรุณาลองอีกครั้งภายหลัง'
}

/** Looks up the position of a postal code, and stores it in the listing. Unknown codes are invalid. */
export class PostalCodeValidation extends Validation {
  override isRemote = true

  async isValid(
    value: unknown,
    listing: ListingRecord,
    _options?: readonly Option[],
    applyAction?: FieldAction
  ): Promise<CheckResult> {
    const code = textOf(value)
    if (!code) return { isValid: true }
    // Skip the lookup if the position is already known. Set `hasNoResponse`, so that this result isn't cached: after a
    // change to another postal code and back, the position has to be looked up.
    if (!isSG && hasOwnPosition(listing.location)) return { isValid: true, hasNoResponse: true }
    try {
      const { status, results } = await findPostalCode(code)
      if (status === 'ZERO_RESULTS') return { isValid: false }
      const found = results?.[0]?.geometry.location
      if (!found) throw new Error('The response contains no position')
      const { lat: latitude, lng: longitude } = found
      return {
        isValid: true,
        apply: editor => {
          editor.isPostalCodeValid = true
          // Keep the position that the listing already has, because it is more exact than the postal code's. Typing
          // another postal code clears it.
          if (!hasOwnPosition(editor.listing.location)) {
            editor.edit(listing => {
              listing.location = { ...listing.location, latitude, longitude }
            })
          }
          if (isSG) applyAction?.(FieldType.Hidden, knownByPostalCode, true)
          editor.refreshFields()
        }
      }
    } catch (error) {
      logFailure('Error while validating field for postalCode', error)
      return { isValid: false, hasNoResponse: true, message: unreachable }
    }
  }
}

import { isEmail } from '@core/forms/isEmail'
import { lowestPrices, lowestPricesPerArea } from '@feature/listing-creation/draft/lowestPrices'
import { BuildProfile } from '@platform/build/BuildProfile'
import { logFailure } from '../../../base/logging/logFailure'
import { findPostalCode } from '../../../base/network/findPostalCode'
import type { TextId } from '../../../base/texts/Texts'
import { ListingActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ValidationMapperName } from '../tables/names'
import { isDeveloperAccount, validateAgentCeaDetails } from './accounts'
import { emailsOf } from './emailsOf'
import { factsOf } from './facts'
import { getValidationRules } from './serverRules'
import type { FieldRules, ValidatorRecord } from './validation'

/** Returns a validator's result: an error with the given text, or success if no text is given. */
const resultOf = (id?: TextId): Awaited<ReturnType<ValidatorRecord['callbackFn']>> => ({
  hasError: Boolean(id),
  message: { en: id ?? '', th: id ?? '' },
  response: null
})

const ceaValidator = (store: Lcv3Store): ValidatorRecord => ({
  field: 'listing.data.agent.alternativeCeaRegistrationNo',
  callbackFn: async number => resultOf(validateAgentCeaDetails(store, number)),
  params: []
})

const emailValidator: ValidatorRecord = {
  field: 'listing.data.agent.alternativeEmail',
  async callbackFn(addresses) {
    const isValid = typeof addresses === 'string' && emailsOf(addresses).every(isEmail)
    return resultOf(isValid ? undefined : 'custom_error.listing.data.agent.alternativeEmail.regex')
  },
  params: []
}

async function findPosition(code: string) {
  const { status, results } = await findPostalCode(code)
  const found = status === 'ZERO_RESULTS' ? undefined : results?.[0]?.geometry.location
  return found && { latitude: found.lat, longitude: found.lng }
}

const postalCodeValidator = (store: Lcv3Store): ValidatorRecord => ({
  field: 'listing.data.location.postalCode',
  async callbackFn(code) {
    const isCurrent = () => store.listing.data.location.postalCode === code
    // Skip the lookup if the coordinates are known: the postal code is verified then, and a lookup would fail offline.
    if (isCurrent() && store.listing.data.location.latitude !== null) return resultOf()

    const position = await findPosition(String(code)).catch(error => {
      logFailure('Error while looking up a postal code', error)
    })
    // If the lookup failed, keep the coordinates: another lookup of the same postal code may have set them.
    if (position && isCurrent()) {
      const payload = { location: position }
      store.listingDispatch({ type: ListingActions.UpdateListingData, payload, isAutomatic: true })
    }
    return { ...resultOf(), hasError: !position }
  },
  params: []
})

const headlineRules = (store: Lcv3Store): FieldRules => {
  const { rules, additional_rules: additional = [] } = store.validationsData
  if (!rules) return {}
  const more = additional.find(({ rules: { field } }) => field === 'headline')?.rules.validation
  return { ...getValidationRules('headline', store), ...more, biasValidator: { field: 'headline', bias: true } }
}

/** Minimum prices of commercial property, in S$ per square foot. Warehouses cost a fraction of what homes do. */
const lowestCommercialPricesPerArea = { sale: 50, rent: 0.25 }

/**
 * Returns the minimum price, which catches missing digits. For homes, it is the same as in the app's other listing
 * editors.
 */
function priceRules(store: Lcv3Store): FieldRules {
  const { isForRent, isRoom, isCommercial } = factsOf(store)
  const kind = !isForRent ? 'sale' : isRoom ? 'room' : 'rent'
  const lowest = lowestPrices[BuildProfile.Singapore][kind]
  const size = kind === 'room' ? 0 : (store.listing.data.sizes.floorArea[0]?.value ?? 0)
  const lowestPerArea = isCommercial ? lowestCommercialPricesPerArea : lowestPricesPerArea[BuildProfile.Singapore]
  const perArea = Number(lowestPerArea[isForRent ? 'rent' : 'sale'])
  return { min: Math.max(lowest, Math.ceil(perArea * size)) }
}

export const ValidationMapperFunctions: Readonly<
  Partial<Record<ValidationMapperName, (store: Lcv3Store) => FieldRules>>
> = {
  corporateCeaRegistrationValidationMapper: store => ({
    required: !isDeveloperAccount(store),
    type: 'string',
    max: 30,
    customApiValidator: ceaValidator(store)
  }),
  corporateAgentEmailValidationMapper: () => ({
    required: true,
    type: 'string',
    max: 255,
    customApiValidator: emailValidator
  }),
  descriptionHeadingValidationMapper: headlineRules,
  priceValidationMapper: priceRules,
  temporaryPropertyPostalCodeValidationMapper: store => ({
    ...getValidationRules('postal_code', store),
    ...(store.listing.isTemporaryProperty && { customApiValidator: postalCodeValidator(store) })
  })
}

import { bindCheck, checkAgain } from '../bindCheck'
import { bindField } from '../bindField'
import { bindNext } from '../bindNext'
import { SetMaintenanceFeeUseCase, SetPriceTypeUseCase, SetPriceUseCase, type TypedPrice } from './setUseCases'
import { ValidatePricePerAreaUseCase, ValidatePriceUseCase } from './validateUseCases'

export const [validatePriceAction, validatePriceResultAtom, clearPriceResultAction] = bindCheck({
  validate: ValidatePriceUseCase
})
export const [validatePricePerAreaAction, validatePricePerAreaResultAtom] = bindCheck({
  validate: ValidatePricePerAreaUseCase
})

/**
 * Repeats the price check only if it already shows a result. Otherwise, the price would be called too low while the
 * agent is still typing.
 */
const checkPriceAgainAction = checkAgain(validatePriceAction, validatePriceResultAtom)
export const checkPricePerAreaAgainAction = checkAgain(validatePricePerAreaAction, validatePricePerAreaResultAtom)

export const [setPriceActionAtom, setPriceResultAtom] = bindField({
  set: SetPriceUseCase,
  input: (id, price: TypedPrice) => ({ id, ...price }),
  debounceTime: 300,
  checks: [checkPriceAgainAction, checkPricePerAreaAgainAction]
})

export const [setPriceTypeActionAtom, setPriceTypeResultAtom] = bindField({
  set: SetPriceTypeUseCase,
  input: (id, type: string) => ({ id, type })
})

export const [setMaintenanceFeeActionAtom, setMaintenanceFeeResultAtom] = bindField({
  set: SetMaintenanceFeeUseCase,
  input: (id, fee: string | undefined) => ({ id, fee })
})

export const [nextActionAtom, nextActionResultAtom] = bindNext([validatePriceAction, validatePricePerAreaAction])

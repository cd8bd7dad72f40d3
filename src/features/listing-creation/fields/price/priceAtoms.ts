import { bindCheck, checkAgain } from '../bindCheck'
import { bindField } from '../bindField'
import { bindNext } from '../bindNext'
import { SetMaintenanceFeeUseCase, SetPriceTypeUseCase, SetPriceUseCase, type TypedPrice } from './setUseCases'
import { ValidatePricePerAreaUseCase, ValidatePriceUseCase } from './validateUseCases'

export const [validatePriceAction, validatePriceResultAtom, forgetPriceVerdictAction] = bindCheck({
  validate: ValidatePriceUseCase
})
export const [validatePricePerAreaAction, validatePricePerAreaResultAtom] = bindCheck({
  validate: ValidatePricePerAreaUseCase
})

/** Nobody is told that a price is too low who has only begun to type it. */
const checkPriceAgainAction = checkAgain(validatePriceAction, validatePriceResultAtom)
export const checkPricePerAreaAgainAction = checkAgain(validatePricePerAreaAction, validatePricePerAreaResultAtom)

export const [setPriceActionAtom, setPriceResultAtom] = bindField({
  set: SetPriceUseCase,
  input: (id, price: TypedPrice) => ({ id, ...price }),
  quiet: 300,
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

/*
 * Connects the seller's residency, quotas and ethnicity to their set and validate use cases. The
 * checks are not independent: both quota rules also read the residency from the draft, so a new
 * residency can change their outcome.
 */
import { bindField } from '../bindField'
import {
  SetQuotaEthnicUseCase,
  SetQuotaSprUseCase,
  SetSellerEthnicUseCase,
  SetSellerResidencyUseCase
} from './setUseCases'
import { ValidateQuotaEthnicUseCase, ValidateQuotaSprUseCase, ValidateSellerResidencyUseCase } from './validateUseCases'

export const [setSellerResidencyActionAtom, , validateSellerResidencyAction, validateSellerResidencyResultAtom] =
  bindField({
    set: SetSellerResidencyUseCase,
    input: (id, residency: string) => ({ id, residency }),
    validate: ValidateSellerResidencyUseCase
  })

export const [setQuotaSprActionAtom, , validateQuotaSprAction, validateQuotaSprResultAtom] = bindField({
  set: SetQuotaSprUseCase,
  // False is an answer like true. The rule only rejects null, which means that the question is
  // still open.
  input: (id, hasQuotaSpr: boolean) => ({ id, hasQuotaSpr }),
  validate: ValidateQuotaSprUseCase
})

export const [setQuotaEthnicActionAtom, , validateQuotaEthnicAction, validateQuotaEthnicResultAtom] = bindField({
  set: SetQuotaEthnicUseCase,
  input: (id, hasQuotaEthnic: boolean) => ({ id, hasQuotaEthnic }),
  validate: ValidateQuotaEthnicUseCase
})

/**
 * Stored without a check, so it can't fail validation.
 */
export const [setSellerEthnicActionAtom] = bindField({
  set: SetSellerEthnicUseCase,
  input: (id, ethnic: string) => ({ id, ethnic })
})

/*
 * Connects the rules for tenants to the use cases that store them. The number of tenants and the
 * gender also have a check, while the other fields are only stored. Where a set result is
 * exported, a reader can follow the outcome of storing; the remaining fields export the action
 * alone.
 */
import { bindField } from '../bindField'
import type { StepperAction } from '../StepperAction'
import { SetMaxTenantUseCase } from './counters'
import {
  SetCookingRuleUseCase,
  SetOwnerStayUseCase,
  SetPetAllowedUseCase,
  SetTenantEligibilityUseCase,
  SetTenantGenderUseCase,
  SetUtilitiesIncludedUseCase,
  SetVisitorsAllowedUseCase,
  SetWifiIncludedUseCase
} from './setUseCases'
import { ValidateMaxTenantUseCase, ValidateTenantGenderUseCase } from './validateUseCases'

/**
 * Works with button presses like the room counters, so callers send an action and never a number.
 */
export const [setMaxTenantActionAtom, setMaxTenantResultAtom, validateMaxTenantAction, validateMaxTenantResultAtom] =
  bindField({
    set: SetMaxTenantUseCase,
    input: (id, action: StepperAction) => ({ id, action }),
    validate: ValidateMaxTenantUseCase
  })

/**
 * The check asks for a gender only when a room is rented out, so for other listings the field may
 * stay empty.
 */
export const [setTenantGenderActionAtom, , validateTenantGenderAction, validateTenantGenderResultAtom] = bindField({
  set: SetTenantGenderUseCase,
  input: (id, gender: string) => ({ id, gender }),
  validate: ValidateTenantGenderUseCase
})

/**
 * Without a validate use case, bindField is only used for storing and its result.
 */
export const [setOwnerStayActionAtom, setOwnerStayResultAtom] = bindField({
  set: SetOwnerStayUseCase,
  input: (id, ownerStay: boolean) => ({ id, ownerStay })
})

export const [setCookingRuleActionAtom] = bindField({
  set: SetCookingRuleUseCase,
  // The key has to be 'type', because SetCookingRuleUseCase reads the value from there.
  input: (id, type: string) => ({ id, type })
})

export const [setPetAllowedActionAtom, setPetAllowedResultAtom] = bindField({
  set: SetPetAllowedUseCase,
  input: (id, petAllowed: boolean) => ({ id, petAllowed })
})

export const [setWifiIncludedActionAtom, setWifiIncludedResultAtom] = bindField({
  set: SetWifiIncludedUseCase,
  input: (id, wifiIncluded: boolean) => ({ id, wifiIncluded })
})

export const [setUtilitiesIncludedActionAtom, setUtilitiesIncludedResultAtom] = bindField({
  set: SetUtilitiesIncludedUseCase,
  input: (id, utilitiesIncluded: boolean) => ({ id, utilitiesIncluded })
})

export const [setVisitorsAllowedActionAtom, setVisitorsAllowedResultAtom] = bindField({
  set: SetVisitorsAllowedUseCase,
  input: (id, visitorsAllowed: boolean) => ({ id, visitorsAllowed })
})

/**
 * Exports no result atom, unlike the other yes-or-no fields in this group.
 */
export const [setTenantEligibilityActionAtom] = bindField({
  set: SetTenantEligibilityUseCase,
  input: (id, tenantEligibility: boolean) => ({ id, tenantEligibility })
})

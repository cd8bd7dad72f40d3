/*
 * Connects the floor level, the number of floors, the parts of the unit's address and the masking
 * of the unit number with the use cases that store them.
 */
import { bindField } from '../bindField'
import { storedIn } from '../createSetUseCase'
import {
  SetFloorLevelUseCase,
  SetMaskUnitNumberUseCase,
  SetUnitBlockUseCase,
  SetUnitFloorUseCase,
  SetUnitNumberUseCase
} from './setUseCases'

export const [setFloorLevelActionAtom] = bindField({
  set: SetFloorLevelUseCase,
  input: (id, floorLevel: string) => ({ id, floorLevel })
})

/**
 * `storedIn` supplies the whole binding from the field name. `detailsUIAtom` prefers
 * `projectFloors` to the derived total, so a number other than 0 set here is the one shown there.
 */
export const [setNumberOfFloorActionAtom] = bindField(storedIn('projectFloors'))

export const [setUnitBlockActionAtom, setUnitBlockResultAtom] = bindField({
  set: SetUnitBlockUseCase,
  input: (id, block: string) => ({ id, block })
})

export const [setUnitFloorActionAtom, setUnitFloorResultAtom] = bindField({
  set: SetUnitFloorUseCase,
  input: (id, floor: string) => ({ id, floor })
})

export const [setUnitNumberActionAtom, setUnitNumberResultAtom] = bindField({
  set: SetUnitNumberUseCase,
  input: (id, unit: string) => ({ id, unit })
})

export const [setMaskUnitNumberActionAtom] = bindField({
  set: SetMaskUnitNumberUseCase,
  input: (id, mask: boolean) => ({ id, mask })
})

/*
 * Works out new counts for the buttons of the counters and writes them to the draft. A press
 * carries only the button, so a use case reads the stored count from `listings` before it writes
 * the next one. Bedrooms have step functions of their own, because their stored values don't run
 * in numeric order.
 */
import { createSetUseCase } from '../createSetUseCase'
import { StepperAction } from '../StepperAction'

interface Press {
  id: string
  action: StepperAction
}

const countFields = {
  updateBathroom: 'unitDetailsBathrooms',
  updateExtraroom: 'unitDetailsExtrarooms',
  updateParkingSpots: 'unitDetailsParkingSpots',
  updateLiftCargo: 'unitDetailsLiftCargo',
  updateLiftTotalPassenger: 'unitDetailsLiftTotalPassenger',
  updateMaxTenants: 'unitDetailsMaxTenants'
} as const

/** Creates a use case for a counter's buttons. The first press stores the minimum, so that agents can answer "0". */
const createCounter = (writer: keyof typeof countFields, minimum: number, maximum: number) =>
  createSetUseCase(async (listings, { id, action }: Press) => {
    // Null removes the answer, so the next press starts at the minimum again.
    if (action === StepperAction.Clear) return listings[writer](id, null)
    // One below the minimum stands for no answer: for tenants (1 to 9) that is 0, and both plus
    // and minus then give 1.
    const count = (await listings.get(id))[countFields[writer]] ?? minimum - 1
    const next = action === StepperAction.Add ? Math.min(maximum, count + 1) : Math.max(minimum, count - 1)
    await listings[writer](id, next)
  })

export const SetBathroomUseCase = createCounter('updateBathroom', 0, 10)
export const SetExtraroomUseCase = createCounter('updateExtraroom', 0, 10)
export const SetParkingSpotsUseCase = createCounter('updateParkingSpots', 0, 10)
export const SetLiftCargoUseCase = createCounter('updateLiftCargo', 0, 99)
export const SetLiftPassengerUseCase = createCounter('updateLiftTotalPassenger', 0, 99)
export const SetMaxTenantUseCase = createCounter('updateMaxTenants', 1, 9)

const studio = -1
/**
 * From no answer, repeated presses give -1, 1, 2 and so on up to 10.
 */
const more = (count: number) => (count === 0 ? studio : count === studio ? 1 : Math.min(10, count + 1))
/**
 * Steps from 1 to -1, skipping 0, and stays at -1, so minus can't bring back "no answer".
 */
const fewer = (count: number) => (count === 1 ? studio : Math.max(studio, count - 1))

/** Changes the number of bedrooms. The order is 0 (no answer), -1 (studio), 1, 2 and so on. */
export const SetBedroomUseCase = createSetUseCase(async (listings, { id, action }: Press) => {
  const { unitDetailsBedrooms } = await listings.get(id)
  const next = action === StepperAction.Add ? more : fewer
  await listings.updateBedroom(id, next(unitDetailsBedrooms ?? 0))
})

/*
 * Checks what the use cases of the unit details actually write, by running them on a draft in a
 * sandbox and reading the draft back. Most tests are tables whose rows give the stored state, the
 * input and the expected fields. They cover the counters, the parsed and passed-through values,
 * land areas with their units, and the lists of codes. The tables also serve as a record of limits
 * and conversions that the use cases must keep.
 */
import type { ObservableUseCase } from '@core/results/ObservableUseCase'
import type { BuildProfile } from '@platform/build/BuildProfile'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { StepperAction } from '../StepperAction'
import type { Fields } from '../testing/errorOf'
import { openDraft } from '../testing/openDraft'
import * as lists from './codeLists'
import * as allCounters from './counters'
import { SetLandAreaUnitUseCase, SetLandAreaUseCase, shownLand } from './landArea'
import * as writers from './setUseCases'

const sandbox = freshSandbox()
afterEach(() => jest.restoreAllMocks())

const { Add, Minus, Clear } = StepperAction
/**
 * Rows refer to a counter by its key, which also makes its name appear in the test's title.
 */
const counters = { ...allCounters }

// Each row gives a counter, its field, the stored number, the presses and the count expected after
// each press. Bathrooms stay between 0 and 10, so even a stored 12 comes back to 10 on Add.
// Tenants stay between 1 and 9. Bedrooms start at -1 and go straight to 1, because 0 is skipped in
// both directions, and a stored 0 moves to -1. Clear brings a counter back to null.
test.each<[keyof typeof counters, keyof Fields, number | null, StepperAction[], (number | null)[]]>([
  ['SetBathroomUseCase', 'unitDetailsBathrooms', null, [Add, Add, Minus, Minus], [0, 1, 0, 0]],
  ['SetBathroomUseCase', 'unitDetailsBathrooms', null, [Minus], [0]],
  ['SetBathroomUseCase', 'unitDetailsBathrooms', 12, [Add], [10]],
  ['SetMaxTenantUseCase', 'unitDetailsMaxTenants', null, [Add, Add, Minus, Minus], [1, 2, 1, 1]],
  ['SetMaxTenantUseCase', 'unitDetailsMaxTenants', 9, [Add], [9]],
  ['SetLiftCargoUseCase', 'unitDetailsLiftCargo', 99, [Add], [99]],
  ['SetExtraroomUseCase', 'unitDetailsExtrarooms', null, [Add, Clear], [0, null]],
  ['SetBedroomUseCase', 'unitDetailsBedrooms', null, [Add, Add, Add, Minus, Minus, Minus], [-1, 1, 2, 1, -1, -1]],
  ['SetBedroomUseCase', 'unitDetailsBedrooms', 0, [Add], [-1]],
  ['SetBedroomUseCase', 'unitDetailsBedrooms', null, [Minus], [-1]],
  ['SetBedroomUseCase', 'unitDetailsBedrooms', 10, [Add], [10]]
])('%s on %s %s', async (counter, field, stored, presses, expected) => {
  const draft = await openDraft(sandbox(), 'sg', { [field]: stored })
  const counts: unknown[] = []
  for (const action of presses) {
    // The presses must run one after another, since each count builds on the one stored before.
    await draft.run(counters[counter], { id: draft.id, action })
    // Reads the draft after every press, so that a wrong step in the middle shows even if the last
    // count is right.
    counts.push((await draft.read())[field])
  }
  expect(counts).toEqual(expected)
})

test('a counter of a missing draft fails without creating it', async () => {
  const draft = await openDraft(sandbox(), 'sg')
  // The id 'none' belongs to no draft, and the use case has to report a failure rather than throw.
  expect(await draft.run(counters.SetBathroomUseCase, { id: 'none', action: Add })).toMatchObject({ status: 'failure' })
})

/**
 * The never[] parameters let use cases with different constructors fit one type, so that a single
 * table can hold them all.
 */
type Writer = new (...collaborators: never[]) => ObservableUseCase<[{ id: string } & Record<string, unknown>], unknown>

// Each row gives a title, a use case, its input and the fields expected afterwards. The rows keep
// apart values that are easily confused: '0' hours switch air conditioning off, a width of '0' is
// stored as 0, '-' becomes null, and a quota of false stays false. The fraction in '12.9' is
// dropped because the draft is Singaporean.
test.each<[string, unknown, object, Fields]>([
  [
    'hours of air-conditioning',
    writers.SetAirConUseCase,
    { aircon: 'PNTS' },
    { unitDetailsCentralAirconHours: 'PNTS', unitDetailsCentralAircon: true }
  ],
  [
    'no air-conditioning',
    writers.SetAirConUseCase,
    { aircon: '0' },
    { unitDetailsCentralAirconHours: '0', unitDetailsCentralAircon: false }
  ],
  [
    'an emptied floor size',
    writers.SetFloorSizeUseCase,
    { size: '', unit: 'sqft' },
    { unitDetailsFloorSizeValue: null, unitDetailsFloorSizeUom: null }
  ],
  [
    'a floor size with a fraction',
    writers.SetFloorSizeUseCase,
    { size: '12.9', unit: 'sqft' },
    { unitDetailsFloorSizeValue: 12, unitDetailsFloorSizeUom: 'sqft' }
  ],
  ['a ceiling height', writers.SetCeilingHeightUseCase, { ceilingHeight: '3.5' }, { unitDetailsCeilingHeight: 3.5 }],
  ['a width of nothing', writers.SetFloorSizeWidthUseCase, { width: '0' }, { unitDetailsFloorWidthValue: 0 }],
  ['a number without digits', writers.SetRoomSizeUseCase, { size: '-' }, { unitDetailsRoomSizeValue: null }],
  ['a code', writers.SetCookingRuleUseCase, { type: 'LIGHT' }, { unitDetailsCookingType: 'LIGHT' }],
  ['a no', writers.SetQuotaSprUseCase, { hasQuotaSpr: false }, { unitDetailsQuotaSpr: false }]
])('%s', async (_, useCase, input, expected) => {
  // Starts with a floor size and unit, because clearing them could not be seen on an empty draft.
  const draft = await openDraft(sandbox(), 'sg', { unitDetailsFloorSizeValue: 900, unitDetailsFloorSizeUom: 'sqft' })
  expect(await draft.run(useCase as Writer, { id: draft.id, ...input })).toMatchObject({ status: 'success' })
  // Compares only the fields named in the row, so other changes to the draft go unnoticed.
  expect(await draft.read()).toMatchObject(expected)
})

// Each row gives the market, the typed area, and the stored size, stored unit and shown unit.
// Malaysia stores the unit as chosen and keeps decimals for acres but not for square feet.
// Thailand converts to square metres and remembers the chosen unit separately: 2.5 rai × 1600 =
// 4000, 3 ngaan × 400 = 1200 and 10 sqw × 4 = 40. For 1.1 rai the floating-point product is
// slightly above 1760, so the row expects a rounded result. A unit that Thailand can't convert
// gives no size.
test.each<[BuildProfile, { size: string; unit: string }, number | null, string, string | null]>([
  ['my', { size: '1.25', unit: 'acre' }, 1.25, 'acre', null],
  ['my', { size: '1.25', unit: 'sqft' }, 1, 'sqft', null],
  ['my', { size: '', unit: 'acre' }, null, 'acre', null],
  ['th', { size: '2.5', unit: 'rai' }, 4000, 'sqm', 'rai'],
  ['th', { size: '1.1', unit: 'rai' }, 1760, 'sqm', 'rai'],
  ['th', { size: '3', unit: 'ngaan' }, 1200, 'sqm', 'ngaan'],
  ['th', { size: '10', unit: 'sqw' }, 40, 'sqm', 'sqw'],
  ['th', { size: '41', unit: 'sqm' }, 41, 'sqm', 'sqm'],
  ['th', { size: '5', unit: 'acre' }, null, 'sqm', 'acre'],
  ['th', { size: '', unit: 'rai' }, null, 'rai', 'rai']
])('land in %s: %j', async (market, area, size, unit, shown) => {
  const draft = await openDraft(sandbox(), market)
  await draft.run(SetLandAreaUseCase, { id: draft.id, ...area })
  expect(await draft.read()).toMatchObject({
    unitDetailsLandSizeValue: size,
    unitDetailsLandSizeUom: unit,
    unitDetailsLandSizeShownUom: shown
  })
})

test('another unit of land keeps the number that the agent sees', async () => {
  // The agent sees 3200 square metres as 2 rai. Choosing sqw keeps the 2, so the stored size
  // becomes 2 × 4 = 8 square metres.
  const thai = await openDraft(sandbox(), 'th', { unitDetailsLandSizeValue: 3200, unitDetailsLandSizeUom: 'sqm' })
  await thai.run(SetLandAreaUnitUseCase, { id: thai.id, unit: 'sqw' })
  expect(await thai.read()).toMatchObject({ unitDetailsLandSizeValue: 8, unitDetailsLandSizeShownUom: 'sqw' })

  // Malaysia stores the chosen unit itself, so the 2 stays and only the unit changes.
  const malaysian = await openDraft(sandbox(), 'my', { unitDetailsLandSizeValue: 2, unitDetailsLandSizeUom: 'sqft' })
  await malaysian.run(SetLandAreaUnitUseCase, { id: malaysian.id, unit: 'acre' })
  expect(await malaysian.read()).toMatchObject({ unitDetailsLandSizeValue: 2, unitDetailsLandSizeUom: 'acre' })
})

// The largest unit that gives at least 1 is expected: 3200 / 1600 = 2 rai. For 1200, rai would
// give 0.75, so it is 1200 / 400 = 3 ngaan. For 210, ngaan would give 0.525, so it is 210 / 4 =
// 52.5 sqw.
test.each([
  [3200, { size: 2, unit: 'rai' }],
  [1200, { size: 3, unit: 'ngaan' }],
  [210, { size: 52.5, unit: 'sqw' }]
])('Thai land of %d square metres is shown in a unit that can be chosen', (size, expected) => {
  // With no shown unit stored, the unit has to be derived from the size.
  const land = { unitDetailsLandSizeValue: size, unitDetailsLandSizeUom: 'sqm', unitDetailsLandSizeShownUom: null }
  expect(shownLand(land, 'th')).toEqual(expected)
})

test('selected codes are stored once, and removed completely', async () => {
  // The repeated 'A' in the stored text has to disappear with the first write.
  const draft = await openDraft(sandbox(), 'sg', { unitDetailsFeatures: 'A,B,A' })
  // The steps build on each other, so their order matters. Adding 'C' twice keeps one, and
  // removing the unknown 'X' changes nothing. An array replaces the whole selection in its own
  // order without repeats, even though checked is false. Removing the last code leaves null, not
  // an empty string.
  const steps: [string | string[], boolean, string | null][] = [
    ['C', true, 'A,B,C'],
    ['C', true, 'A,B,C'],
    ['X', false, 'A,B,C'],
    [['B', 'A', 'B'], false, 'B,A'],
    ['B', false, 'A'],
    ['A', false, null]
  ]
  for (const [code, checked, expected] of steps) {
    await draft.run(lists.SetUnitFeaturesUseCase, { id: draft.id, code, checked })
    expect((await draft.read()).unitDetailsFeatures).toBe(expected)
  }
})

// Each row gives the stored codes, the codes offered now, the codes to add and the expected text.
// While nothing is stored, the current codes come first and new ones follow without repeats. Once
// something is stored, even an empty string, the current codes are ignored. 'A1' must be added
// next to 'A10', so codes are compared whole and not as parts of the text. Unlike a selection, an
// empty result is stored as an empty string, which keeps it distinct from null.
test.each<[string | null, string[], string[], string]>([
  [null, ['A', 'B'], ['B', 'C'], 'A,B,C'],
  [null, ['A', 'B'], [], 'A,B'],
  ['A10', ['B'], ['A1'], 'A10,A1'],
  ['', ['A'], [], ''],
  [null, [], [], '']
])('offered codes: %j, now %j, with %j', async (visibleFeatureOptions, current, codes, expected) => {
  const draft = await openDraft(sandbox(), 'sg', { visibleFeatureOptions })
  await draft.run(lists.SetVisibleFeatureOptionsUseCase, { id: draft.id, current, codes })
  expect((await draft.read()).visibleFeatureOptions).toBe(expected)
})

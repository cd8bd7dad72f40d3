import type { BuildProfile } from '@platform/build/BuildProfile'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { waitUntilGone } from '@sandbox/testing/waitUntilGone'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Profiler } from 'react'
import type { Fields } from '../../fields/testing/errorOf'
import { nextActionAtom } from '../../fields/unit-details/nextAtoms'
import { renderFields } from '../testing/renderFields'
import { views } from './views'

const sandbox = freshSandbox()
afterEach(() => jest.restoreAllMocks())

const home = { projectCategoryTypeCode: 'R', listingTypeCode: 'SALE', propertyType: 'N', propertySubType: 'CONDO' }
const room = { ...home, listingTypeCode: 'RENT', unitDetailsRentalType: 'ROOM' }
const plot = { ...home, propertyType: 'L', propertySubType: 'RLAND' }
const office = { ...home, projectCategoryTypeCode: 'C', propertyType: 'C', propertySubType: 'OFF' }
const publicHousing = { ...home, propertyType: 'H', propertySubType: 'HDB' }

/** The views rendered since this was last cleared. */
const rendered = new Set<string>()

const renderStep = (market: BuildProfile, fields: Fields) =>
  renderFields(
    sandbox(),
    market,
    fields,
    Object.entries(views).map(([name, View]) => (
      <Profiler key={name} id={name} onRender={id => rendered.add(id)}>
        <View />
      </Profiler>
    ))
  )

const press = (id: string) => fireEvent.press(screen.getByTestId(id))
const type = (id: string, text: string) => fireEvent.changeText(screen.getByTestId(`${id}-input-input`), text)

test.each<[string, BuildProfile, Fields, string[]]>([
  ['a flat', 'sg', home, ['Rooms', 'Size', 'Floor details', 'Furnishing', 'Unit features']],
  ['a room', 'sg', room, ['Rooms', 'Floor details', 'House rules', 'Open to everyone', 'Furnishing', 'Unit features']],
  ['a plot', 'my', plot, ['Size']],
  [
    'an office',
    'sg',
    office,
    ['Size', 'Floor details', 'Parking', 'Condition', 'Electricity', 'Lifts', 'Unit features', 'Air-conditioning']
  ]
])('the questions for %s', async (_, market, fields, expected) => {
  await renderStep(market, fields)
  await waitFor(() =>
    expect(screen.getAllByRole('heading').map(({ props }) => [props.children].flat().join(''))).toEqual(expected)
  )
})

test('counts have names, and stop at both ends', async () => {
  const { read, settle } = await renderStep('sg', { ...home, unitDetailsBathrooms: 10 })
  const bedrooms = 'test-bedrooms-stepper'
  await screen.findByText('10')
  expect(screen.getByTestId('test-bathrooms-stepper-plus-button')).toBeDisabled()
  expect(screen.getByTestId(`${bedrooms}-minus-button`)).toBeDisabled()
  press(`${bedrooms}-plus-button`)
  await screen.findByText('Studio')
  expect(screen.getByTestId(`${bedrooms}-minus-button`)).toBeDisabled()
  press(`${bedrooms}-plus-button`)
  press(`${bedrooms}-plus-button`)
  await settle()
  expect((await read()).unitDetailsBedrooms).toBe(2)
})

test('a Thai flat keeps its half square metre', async () => {
  const { read, settle } = await renderStep('th', home)
  await screen.findByTestId('test-floor-size-input-input')
  type('test-floor-size', '28.5')
  await settle()
  expect((await read()).unitDetailsFloorSizeValue).toBe(28.5)
})

test('an optional count can be removed', async () => {
  const { read, settle } = await renderStep('sg', { ...home, unitDetailsExtrarooms: 0 })
  await waitFor(() => expect(screen.getByTestId('test-extrarooms-stepper-minus-button')).toBeEnabled())
  press('test-extrarooms-stepper-minus-button')
  await settle()
  expect((await read()).unitDetailsExtrarooms).toBeNull()
  await waitFor(() => expect(screen.getByTestId('test-extrarooms-stepper-minus-button')).toBeDisabled())
})

test('a keystroke only renders its own field', async () => {
  const { settle, read } = await renderStep('sg', office)
  await screen.findByText('Air-conditioning')
  rendered.clear()
  type('test-electricity-supply', '63')
  await settle()
  expect((await read()).unitDetailsElectricitySupply).toBe(63)
  expect([...rendered]).toEqual(['Electricity'])
})

test('errors found by Next are shown below their fields', async () => {
  const { store, settle } = await renderStep('sg', publicHousing)
  fireEvent.press(await screen.findByTestId('test-seller-residency-chip-SPR'))
  type('test-floor-size', '49')
  await settle()
  await act(() => store.set(nextActionAtom))
  expect(screen.getByTestId('test-floor-size-input-error-message')).toHaveTextContent('Floor size must be at least 50')
  expect(screen.getByTestId('test-hdb-type-error-message')).toHaveTextContent('HDB type is required')
  expect(screen.getByTestId('test-seller-spr-quota-error-message')).toBeVisible()
  press('test-radio-item-seller-spr-quota-no')
  await settle()
  await waitUntilGone(() => screen.queryByTestId('test-seller-spr-quota-error-message'))
})

test.each<[BuildProfile, Fields, string, Fields]>([
  ['my', plot, '1200', { unitDetailsLandSizeValue: 1200, unitDetailsLandSizeUom: 'sqft' }],
  ['my', { ...plot, unitDetailsLandSizeUom: 'acre' }, '1.5', { unitDetailsLandSizeValue: 1.5 }],
  ['th', { ...plot, propertySubType: 'LAND' }, '50', { unitDetailsLandSizeValue: 200, unitDetailsLandSizeUom: 'sqm' }]
])('land in %s: %j, %s', async (market, fields, typed, expected) => {
  const { read, settle } = await renderStep(market, fields)
  await screen.findAllByTestId(/^test-land-area-unit-option-/)
  type('test-land-area', typed)
  await settle()
  expect(await read()).toMatchObject(expected)
})

test('floors and a parking fee are stored in the server’s format', async () => {
  const { read, settle } = await renderStep('sg', { ...office, parkingFee: 'S$1,500' })
  expect(await screen.findByDisplayValue('1,500')).toBeVisible()
  type('test-number-of-floor', '999')
  type('test-parking-fees', '250')
  await settle()
  expect(await read()).toMatchObject({ projectFloors: 150, parkingFee: 'S$250' })
  expect(screen.getByDisplayValue('150')).toBeVisible()
  type('test-number-of-floor', '0')
  await settle()
  type('test-number-of-floor', '0')
  expect(screen.getByTestId('test-number-of-floor-input-input')).toHaveDisplayValue('1')
})

test('furniture is selected from the visible options, or from all', async () => {
  const { read, settle } = await renderStep('sg', home)
  fireEvent.press(await screen.findByTestId('test-furnishing-details-chip-BED'))
  await screen.findByText('Furnishing (1)')
  press('test-furnishing-details-show-more')
  fireEvent.changeText(await screen.findByTestId('test-furnishing-details-search'), ' ov')
  press('test-furnishing-details-option-OVEN')
  press('test-furnishing-details-primary-button')
  await settle()
  expect(await screen.findByTestId('test-furnishing-details-chip-OVEN')).toBeChecked()
  expect((await read()).unitDetailsFurnishingDetails).toBe('BED,OVEN')
  press('test-furnishing-details-chip-OVEN')
  await settle()
  expect(screen.getByTestId('test-furnishing-details-chip-OVEN')).not.toBeChecked()
})

test('a decimal point stays while the agent edits the digits after it', async () => {
  const { read, settle } = await renderStep('my', {
    ...plot,
    unitDetailsLandSizeValue: 1.5,
    unitDetailsLandSizeUom: 'acre'
  })
  const land = 'test-land-area'
  await waitFor(() => expect(screen.getByTestId(`${land}-input-input`)).toHaveProp('value', '1.5'))
  for (const text of ['1.', '1.7']) {
    type(land, text)
    await settle()
    expect(screen.getByTestId(`${land}-input-input`)).toHaveProp('value', text)
  }
  expect((await read()).unitDetailsLandSizeValue).toBe(1.7)
})

import type { BuildProfile } from '@platform/BuildProfile'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { View } from 'react-native'
import type { Fields } from '../../fields/testing/errorOf'
import { drawFields } from '../testing/drawFields'
import { views } from './views'

const sandbox = freshSandbox()
afterEach(() => jest.restoreAllMocks())

const home = { projectCategoryTypeCode: 'R', listingTypeCode: 'SALE' }
const step = Object.entries(views).map(([name, Part]) => <Part key={name} />)
const press = (id: string) => fireEvent.press(screen.getByTestId(id))

async function openStep(market: BuildProfile, fields: Fields = home) {
  const draft = await drawFields(sandbox(), market, fields, <View>{step}</View>)
  await screen.findByTestId('test-tenure-option-F')
  return draft
}

test('a project of the search fills the address in', async () => {
  const { read } = await openStep('sg')
  press('test-location-search-open')
  fireEvent.changeText(await screen.findByTestId('test-location-search-text'), 'marlowe')
  fireEvent.press(await screen.findByTestId(/search-result/, undefined, { timeout: 5000 }))
  await waitFor(() => expect(screen.getByTestId('test-location-search-input')).toHaveProp('value', 'Marlowe Quays'))
  expect(await read()).toMatchObject({ projectName: 'Marlowe Quays', postalCode: '018972', propertySubType: 'CONDO' })
})

test('an address is typed by hand', async () => {
  const { read, settle } = await openStep('my')
  press('test-location-search-open')
  fireEvent.changeText(await screen.findByTestId('test-location-search-text'), 'Elm House')
  await act(async () => press('test-location-search-manual-entry-link'))
  fireEvent.changeText(await screen.findByTestId('test-street-input'), 'Jalan Elm')
  press('test-property-type-option-L')
  await settle()
  expect(await read()).toMatchObject({ propertyName: 'Elm House', street: 'Jalan Elm', propertyType: 'L' })
})

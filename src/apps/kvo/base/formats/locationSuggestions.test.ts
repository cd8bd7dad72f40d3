import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { kvoSf2BaseUrl } from '../addresses/serviceUrls'
import { NetworkService } from '../network/NetworkService'
import { getSearchOptionsRelativeData, getStateDataFromAutoSuggestionItem } from './locationSuggestions'

freshSandbox()

test('suggests no homes in searches for commercial property, and vice versa', async () => {
  await signedInStore()
  const groupsFor = async (propertyGroup: string) => {
    const data = { region: 'sg', limit: 500, ...getSearchOptionsRelativeData(propertyGroup) }
    const found = await NetworkService.get<{ objectType: string; propertyTypeGroup?: string }[]>(
      '/autocomplete',
      { data },
      null,
      kvoSf2BaseUrl('en')
    )
    expect(found.some(({ objectType }) => objectType === 'DISTRICT')).toBe(true)
    return new Set(found.flatMap(({ propertyTypeGroup }) => propertyTypeGroup ?? []))
  }
  const [homes, business] = [await groupsFor('residential'), await groupsFor('commercial')]
  expect([homes.has('CONDO'), homes.has('HDB'), homes.has('COMMERCIAL')]).toEqual([true, true, false])
  expect([...business]).toEqual(['COMMERCIAL'])
  expect(getSearchOptionsRelativeData('all')).toBeNull()
})

test.each([
  [
    'A1, A2, D5, S9',
    'Bangsar, Lucky Garden, Kuala Lumpur City, Kuala Lumpur',
    {
      state: { code: 'S9', description: 'Kuala Lumpur' },
      district: { code: 'D5', description: 'Kuala Lumpur City' },
      areas: [
        { code: 'A1', description: 'Bangsar' },
        { code: 'A2', description: 'Lucky Garden' }
      ]
    }
  ],
  [
    'D5, S9',
    'Petaling, Selangor',
    {
      state: { code: 'S9', description: 'Selangor' },
      district: { code: 'D5', description: 'Petaling' },
      areas: []
    }
  ],
  ['S9', 'Selangor', { state: { code: 'S9', description: 'Selangor' }, district: undefined, areas: [] }]
])('splits "%s" into its places', (objectId, displayText, parts) => {
  expect(getStateDataFromAutoSuggestionItem({ objectId, displayText })).toEqual(parts)
})

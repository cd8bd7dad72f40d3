import { BuildProfile } from '@platform/build/BuildProfile'
import { getFieldsConfig } from './getFieldsConfig'
import { getPreviewUrl } from './getPreviewUrl'
import { ListingCreationEntity } from './ListingCreationEntity'

const { Singapore, Malaysia, Thailand, Sembrio } = BuildProfile

describe.each([Singapore, Malaysia, Thailand, Sembrio])('the fields of %s', profile => {
  const config = getFieldsConfig(profile)

  test('are listed once, and depend only on fields that exist in the market and the draft', () => {
    const ids = config.map(({ id }) => id)
    expect(new Set(ids).size).toBe(ids.length)
    for (const { dependencyMap, excludedFromMap, readOnlyMap } of config) {
      for (const name of Object.keys({ ...dependencyMap, ...excludedFromMap, ...readOnlyMap })) {
        expect(ids).toContain(name)
        expect(ListingCreationEntity.blank).toHaveProperty(name)
      }
    }
  })

  test('never depend on themselves, not even indirectly', () => {
    const visit = (id: string, above: string[]) => {
      expect(above).not.toContain(id)
      const field = config.find(each => each.id === id)
      const names = Object.keys({ ...field?.dependencyMap, ...field?.excludedFromMap })
      for (const name of names) visit(name, [...above, id])
    }
    for (const { id } of config) visit(id, [])
  })
})

test('an unknown market gets the Malaysian fields and the preview page of Singapore', () => {
  const unknown = 'vn' as BuildProfile
  expect(getFieldsConfig(unknown)).toBe(getFieldsConfig(Malaysia))
  expect(getPreviewUrl(unknown, 'sbo')).toBe(getPreviewUrl(Singapore, 'kvo'))
  expect(getPreviewUrl(Malaysia, 'sbo')).toBe(getPreviewUrl(Sembrio, 'sbo'))
  expect(getPreviewUrl(Sembrio, 'kvo')).toBe(getPreviewUrl(Malaysia, 'kvo'))
  expect(getPreviewUrl(Malaysia, 'sbo')).not.toBe(getPreviewUrl(Malaysia, 'kvo'))
})

import { isUnlocked, qualityUnlock } from './listingQuality'

const photos = (count: number, width: number, height: number) =>
  Array.from({ length: count }, () => ({ width, height }))

test.each([
  ['title', `${'a b '.repeat(14)}c`, 'en_GB', false],
  ['title', 'a b '.repeat(15), 'en_GB', true],
  ['title', '你好世界你好\n世界你好世界', 'zh_HK', true],
  ['title', null, 'en_GB', false],
  ['images', [...photos(4, 1200, 900), ...photos(9, 799, 600)], 'en_GB', false],
  ['images', [...photos(4, 1200, 900), ...photos(1, 800, 600)], 'en_GB', true],
  ['images', photos(5, 600, 800), 'en_GB', true],
  ['floor', '', 'en_GB', false],
  ['floor', '12', 'en_GB', true]
])('%s %j in %s is good enough: %s', (field, value, language, expected) =>
  expect(isUnlocked(field, value, language)).toBe(expected)
)

test.each([
  [{ missingFields: ['location.unit'] }, [false, true, true]],
  [{ missingFields: ['location.floor', 'title'] }, [false, false, true]],
  [{ missingFields: ['location.carParkNo', 'images'] }, [true, true, false]],
  [{}, [false, false, false]],
  [null, [false, false, false]]
])('%j unlocks %j', (quality, expected) => expect(Object.values(qualityUnlock(quality))).toEqual(expected))

import { isWebsite } from './isWebsite'

test.each([
  ['', true],
  ['tan.example', true],
  ['tan.example:8080/homes', true],
  ['HTTPS://บ้าน.example/?a=b', true],
  ['javascript:alert(1)', false],
  ['javascript:1/alert(1)', false],
  ['javascript://a.example/%0aalert(1)', false],
  ['data:text/html,a.example', false],
  ['tan', false]
])('"%s" is a website: %s', (address, isOne) => expect(isWebsite(address)).toBe(isOne))

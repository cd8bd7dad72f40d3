import { wrapWithIframe } from './embeds'

test.each([
  ['https://www.youtube.com/watch?v=dQw4w9WgXcQ', 'https://www.youtube.com/embed/dQw4w9WgXcQ'],
  ['//tours.example.com/home', 'https://tours.example.com/home'],
  ['<IFRAME width="9" src="https://tours.example.com/?m=1" title="x"></IFRAME>', 'https://tours.example.com/?m=1'],
  ['https://tours.example.com/a"onload="x', 'https://tours.example.com/a%22onload=%22x'],
  ['http://tours.example.com/home', undefined],
  ['https://tours.example.com', undefined],
  ['javascript:/x/;alert(1)', undefined],
  ['<iframe src="javascript:alert(1)//x"></iframe>', undefined]
])('%s is embedded as %s', (pasted, address) => {
  expect(wrapWithIframe(pasted)).toBe(address && `<iframe src="${address}" frameborder="0" allowfullscreen></iframe>`)
})

import { fetchLinkPreview, readPreview } from './linkPreview'

const page = 'https://news.example/a/b'

test.each([
  [
    '<head><title>Plain</title><meta property="og:title" content="Homes &amp; gardens"><meta name="description" content="d"><meta property="og:image" content="../1.jpg"></head>',
    { title: 'Homes & gardens', description: 'd', images: ['https://news.example/1.jpg'] }
  ],
  [
    '<title> Plain </title><svg><title>Logo</title></svg><meta property="og:image" content="javascript:alert(1)">',
    { title: 'Plain', description: undefined, images: [] }
  ],
  ['', { title: undefined, description: undefined, images: [] }]
])('%s', (html, preview) => expect(readPreview(html, page)).toEqual(preview))

test('fails if the address is not a web page', async () => {
  const fetching = jest.spyOn(globalThis, 'fetch')
  fetching.mockResolvedValueOnce(new Response('x', { headers: { 'content-type': 'application/zip' } }))
  await expect(fetchLinkPreview(page)).rejects.toThrow('no page')
  fetching.mockResolvedValueOnce(new Response('x', { status: 404, headers: { 'content-type': 'text/html' } }))
  await expect(fetchLinkPreview(page)).rejects.toThrow('no page')
})

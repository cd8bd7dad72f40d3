import { playerOf } from './linkedMedia'

test.each([
  ['https://www.youtube.com/watch?list=PL1&v=dQw4w9WgXcQ', 'https://www.youtube.com/embed/dQw4w9WgXcQ'],
  [' https://youtu.be/dQw4w9WgXcQ?t=4 ', 'https://www.youtube.com/embed/dQw4w9WgXcQ'],
  [
    '<iframe width="560" src="https://player.vimeo.com/video/76979871?h=1"></iframe>',
    'https://player.vimeo.com/video/76979871'
  ],
  [
    '<blockquote class="tiktok-embed" cite="https://www.tiktok.com/@grace/video/7301122">',
    'https://www.tiktok.com/player/v1/7301122'
  ],
  ['https://youtube.com.example/watch?v=dQw4w9WgXcQ', undefined],
  ['a bright home', undefined]
])('finds the player for %s', (html, player) => {
  expect(playerOf(html)).toBe(player)
})

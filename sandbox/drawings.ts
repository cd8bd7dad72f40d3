import { type Random, randomFrom } from './data/random'
import type { PictureKind } from './data/SampleSource'

const rect = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`

const picture = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`

function gradient(id: string, top: string, bottom: string) {
  return `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`
}

const skies = [
  ['#8ec5e8', '#e8f4fb'],
  ['#f6b48f', '#fde8d7'],
  ['#7fb2d9', '#f4e3c8'],
  ['#6f9fc8', '#dcebf3']
] as const
const facades = ['#e9e2d6', '#d5dbe0', '#cfc3b4', '#f3efe8', '#b9c7cf', '#e4cdb9']

function building(random: Random): string {
  const [top, bottom] = random.pick(skies)
  const towers = Array.from({ length: random.between(2, 4) }, (_, index) => {
    const width = random.between(110, 170)
    const height = random.between(240, 470)
    const x = 50 + index * 180 + random.between(-15, 15)
    const glass = random.pick(['#5f7f93', '#6f8f86', '#7a8797', '#4f6f88'])
    const storeys = Math.floor((height - 30) / 26)
    const columns = Math.floor((width - 16) / 24)
    const windows = Array.from({ length: storeys * columns }, (_, cell) => {
      const isLit = random.next() < 0.12
      const left = x + 12 + (cell % columns) * 24
      return rect(left, 560 - height + 16 + Math.floor(cell / columns) * 26, 15, 15, isLit ? '#ffe9a8' : glass)
    })
    return rect(x, 560 - height, width, height, random.pick(facades)) + windows.join('')
  })
  const trees = Array.from({ length: 9 }, () => {
    const x = random.between(0, 800)
    const size = random.between(18, 40)
    return `<circle cx="${x}" cy="${560 - size / 2}" r="${size}" fill="${random.pick(['#5d8f5a', '#74a666', '#4c7d55'])}"/>`
  })
  const ground = rect(0, 550, 800, 50, '#8fae7c') + rect(0, 576, 800, 24, '#c9cdd0')
  return picture(
    800,
    600,
    `<defs>${gradient('s', top, bottom)}</defs>${rect(0, 0, 800, 600, 'url(#s)')}${towers.join('')}${trees.join('')}${ground}`
  )
}

function house(random: Random): string {
  const [top, bottom] = random.pick(skies)
  const wall = random.pick(facades)
  const roof = random.pick(['#8c4a3c', '#5a5f66', '#7a5a44', '#3f5a5e'])
  const glass = random.pick(['#5f7f93', '#6f8f86', '#7a8797'])
  const x = random.between(110, 190)
  const pane = (left: number, up: number, width: number) =>
    rect(x + left, up, width, 70, glass, 'stroke="#ffffff" stroke-width="7"')
  const trees = [40, 760, 700].map(
    left => `<circle cx="${left}" cy="${random.between(400, 440)}" r="${random.between(45, 70)}" fill="#5d8f5a"/>`
  )
  const parts = [
    rect(0, 0, 800, 600, 'url(#s)'),
    ...trees,
    rect(0, 490, 800, 110, '#8fae7c'),
    rect(x, 240, 460, 260, wall),
    `<path d="M${x - 30} 245 L${x + 230} 130 L${x + 490} 245 Z" fill="${roof}"/>`,
    pane(40, 270, 110),
    pane(175, 270, 110),
    pane(310, 270, 110),
    pane(40, 390, 130),
    rect(x + 205, 380, 60, 120, roof, 'rx="4"'),
    rect(x + 295, 390, 140, 110, '#f4f2ee', 'rx="4" stroke="#00000022" stroke-width="3"'),
    `<path d="M${x + 290} 500 h150 l60 100 h-240 Z" fill="#c9cdd0"/>`
  ]
  return picture(800, 600, `<defs>${gradient('s', top, bottom)}</defs>${parts.join('')}`)
}

/** Draws a room with walls, a floor and a window. */
function interior(random: Random, furnish: (accent: string, wood: string) => string[]): string {
  const wall = random.pick(['#efe9df', '#e3e8ea', '#ece3da', '#dfe6df', '#f2ede6'])
  const accent = random.pick(['#4f7c82', '#b5694f', '#6b6f9c', '#7d8f5b', '#c28f4e'])
  const wood = random.pick(['#c49a6c', '#a97c50', '#d8b58a'])
  const [top, bottom] = random.pick(skies)
  const x = random.between(60, 420)
  const parts = [
    rect(0, 0, 800, 430, wall),
    rect(0, 430, 800, 170, wood),
    rect(0, 424, 800, 8, '#ffffff'),
    rect(x, 70, 300, 200, 'url(#s)', 'stroke="#ffffff" stroke-width="12"'),
    rect(x + 146, 70, 8, 200, '#ffffff'),
    ...furnish(accent, wood)
  ]
  return picture(800, 600, `<defs>${gradient('s', top, bottom)}</defs>${parts.join('')}`)
}

const livingRoom = (random: Random) =>
  interior(random, accent => {
    const x = random.between(120, 300)
    return [
      `<ellipse cx="${x + 150}" cy="535" rx="270" ry="38" fill="#ffffff" opacity="0.55"/>`,
      rect(x, 350, 320, 90, accent, 'rx="18"'),
      rect(x - 22, 385, 364, 95, accent, 'rx="18"'),
      rect(x + 14, 392, 140, 44, '#ffffff', 'rx="10" opacity="0.25"'),
      rect(x + 166, 392, 140, 44, '#ffffff', 'rx="10" opacity="0.25"'),
      rect(700, 300, 6, 190, '#5b5148'),
      '<path d="M670 300 L736 300 L722 245 L684 245 Z" fill="#fff2cf"/>',
      rect(28, 400, 34, 70, '#ffffff', 'rx="4"'),
      '<ellipse cx="45" cy="360" rx="38" ry="52" fill="#5d8f5a"/>'
    ]
  })

const bedroom = (random: Random) =>
  interior(random, (accent, wood) => {
    const x = random.between(130, 250)
    return [
      rect(x, 270, 400, 180, wood, 'rx="14" stroke="#00000022" stroke-width="3"'),
      rect(x, 395, 400, 130, '#ffffff', 'rx="12"'),
      rect(x, 440, 400, 95, accent, 'rx="12"'),
      rect(x + 36, 362, 140, 54, '#fbfaf7', 'rx="18" stroke="#00000014" stroke-width="3"'),
      rect(x + 224, 362, 140, 54, '#fbfaf7', 'rx="18" stroke="#00000014" stroke-width="3"'),
      rect(x + 424, 420, 80, 90, wood, 'rx="6" stroke="#00000022" stroke-width="3"'),
      rect(x + 460, 380, 6, 40, '#5b5148'),
      `<path d="M${x + 436} 382 h54 l-12 -44 h-30 Z" fill="#fff2cf"/>`
    ]
  })

const kitchen = (random: Random) =>
  interior(random, accent => {
    const doors = (y: number, height: number) =>
      Array.from({ length: 6 }, (_, index) => rect(44 + index * 120, y, 112, height, accent, 'rx="4"')).join('')
    return [
      rect(0, 290, 800, 60, '#ffffff', 'opacity="0.6"'),
      rect(30, 350, 740, 16, '#f7f5f1', 'stroke="#00000018" stroke-width="2"'),
      doors(366, 130),
      rect(524, 372, 112, 118, '#2f3438', 'rx="4"'),
      rect(536, 396, 88, 60, '#59636a', 'rx="4"'),
      rect(532, 342, 96, 8, '#2f3438', 'rx="3"'),
      `<path d="M210 350 v-46 q0 -18 22 -18 t22 18" fill="none" stroke="#8b9499" stroke-width="8"/>`,
      '<ellipse cx="390" cy="338" rx="34" ry="13" fill="#d98e4a"/><circle cx="378" cy="326" r="12" fill="#c6503c"/><circle cx="400" cy="325" r="12" fill="#e0b040"/>'
    ]
  })

function plan(random: Random): string {
  const split = random.between(300, 480)
  const middle = random.between(230, 340)
  const line = (path: string) => `<path d="${path}" fill="none" stroke="#2f3a40" stroke-width="10"/>`
  const label = (x: number, y: number, text: string) =>
    `<text x="${x}" y="${y}" font-family="sans-serif" font-size="20" text-anchor="middle" fill="#56646b">${text}</text>`
  return picture(
    800,
    600,
    rect(0, 0, 800, 600, '#ffffff') +
      rect(80, 60, 640, 480, '#f7f4ee') +
      line('M80 60 H720 V540 H80 Z') +
      line(
        `M${split} 60 V${middle - 70} M${split} ${middle} V540 M80 ${middle} H${split - 80} M${split} ${middle} H720`
      ) +
      label((80 + split) / 2, (60 + middle) / 2, 'Bedroom') +
      label((split + 720) / 2, (60 + middle) / 2, 'Kitchen') +
      label((80 + split) / 2, (540 + middle) / 2, 'Master bedroom') +
      label((split + 720) / 2, (540 + middle) / 2, 'Living')
  )
}

const person = (isWoman: boolean) => (random: Random) => {
  const skin = random.pick(['#f1c9a5', '#dba97f', '#b97f56', '#8d5a3b', '#f5d6ba'])
  const hair = random.pick(['#2b2320', '#3c2a21', '#1f1f24', '#5a4030'])
  const parts = [
    rect(0, 0, 400, 400, random.pick(['#cfe0e6', '#e6dccf', '#d7e3d2', '#e3d5e0'])),
    isWoman ? `<path d="M118 170 Q120 70 200 70 Q280 70 282 170 L290 300 H110 Z" fill="${hair}"/>` : '',
    `<path d="M70 400 Q75 285 200 285 Q325 285 330 400 Z" fill="${random.pick(['#2f4858', '#7a3e48', '#3d5a45', '#40406b'])}"/>`,
    `<path d="M165 270 H235 L200 335 Z" fill="#ffffff"/>`,
    rect(175, 235, 50, 55, skin, 'rx="18"'),
    `<ellipse cx="200" cy="175" rx="66" ry="82" fill="${skin}"/>`,
    `<path d="M132 165 Q135 85 200 85 Q265 85 268 165 Q240 130 200 128 Q160 130 132 165 Z" fill="${hair}"/>`,
    `<circle cx="176" cy="178" r="6" fill="#2b2320"/><circle cx="224" cy="178" r="6" fill="#2b2320"/>`,
    `<path d="M176 214 Q200 234 224 214" fill="none" stroke="#9c4a3c" stroke-width="6" stroke-linecap="round"/>`
  ]
  return picture(400, 400, parts.join(''))
}

function logo(random: Random): string {
  const colour = random.pick(['#1c6e7d', '#a63d40', '#2f5d3a', '#3b4a8c', '#b7791f'])
  return picture(
    320,
    160,
    `${rect(0, 0, 320, 160, '#ffffff')}<path d="M40 115 V75 L80 42 L120 75 V115 Z" fill="${colour}"/>` +
      rect(70, 85, 20, 30, '#ffffff') +
      rect(145, 62, 135, 16, colour, 'rx="8"') +
      rect(145, 90, 95, 12, colour, 'rx="6" opacity="0.5"')
  )
}

/** Map image of a place with its plus code. */
const plusCode = () =>
  picture(
    468,
    128,
    `${rect(0, 0, 468, 128, '#e8ece6')}${rect(0, 78, 468, 14, '#ffffff')}${rect(96, 0, 12, 128, '#ffffff')}
    <path d="M102 34a18 18 0 0 1 18 18c0 12-12 18-18 32-6-14-18-20-18-32a18 18 0 0 1 18-18z" fill="#c5221f"/>
    ${rect(150, 34, 270, 60, '#ffffff', 'rx="10"')}
    <text x="285" y="74" font-family="sans-serif" font-size="30" text-anchor="middle" fill="#202124">7VP3+PR</text>`
  )

/** Animated illustration of an agent's profile, in which a message to sellers fades in and out. */
const sellWithMe = (random: Random) =>
  picture(
    640,
    360,
    `${rect(0, 0, 640, 360, '#eef1f5')}${rect(200, 40, 240, 280, '#ffffff', 'rx="16"')}
    <svg x="270" y="60" width="100" height="100">${person(true)(random)}</svg>
    <g>${rect(220, 190, 200, 64, '#c20000', 'rx="10"')}${rect(236, 206, 168, 10, '#ffffff')}${rect(236, 228, 120, 10, '#ffffff')}
    <animate attributeName="opacity" values="0;1;1;0" dur="3s" repeatCount="indefinite"/></g>`
  )

/** Illustration of an agent's profile with a pitch, and of sellers who get in touch after reading it. */
const sellerPitch = () =>
  picture(
    640,
    480,
    `${rect(0, 0, 640, 480, '#eef1f5')}${rect(70, 40, 230, 400, '#ffffff', 'rx="20"')}
    <svg x="135" y="64" width="100" height="100">${person(true)(randomFrom('seller-pitch'))}</svg>
    ${rect(110, 184, 150, 12, '#a8b2bd', 'rx="6"')}${rect(90, 216, 190, 92, '#c20000', 'rx="12"')}
    ${rect(108, 236, 154, 12, '#ffffff', 'rx="6"')}${rect(108, 260, 110, 12, '#ffffff', 'rx="6"')}
    ${rect(90, 330, 190, 12, '#dfe3e8', 'rx="6"')}${rect(90, 354, 140, 12, '#dfe3e8', 'rx="6"')}
    <path d="M310 262h70m-18-14 18 14-18 14" fill="none" stroke="#5c6b73" stroke-width="6" stroke-linecap="round"/>
    ${rect(400, 190, 180, 120, '#ffffff', 'rx="16"')}<path d="M424 306v34l34-34z" fill="#ffffff"/>
    <path d="M460 262v-32l30-22 30 22v32z" fill="#c20000"/>${rect(482, 240, 16, 22, '#ffffff')}
    ${rect(440, 276, 100, 10, '#dfe3e8', 'rx="5"')}`
  )

export const drawings: Record<PictureKind, (random: Random) => string> = {
  building,
  house,
  room: livingRoom,
  bedroom,
  kitchen,
  plan,
  person: random => person(random.next() < 0.5)(random),
  woman: person(true),
  man: person(false),
  logo,
  'plus-code': plusCode,
  'sell-with-me': sellWithMe,
  'seller-pitch': sellerPitch
}

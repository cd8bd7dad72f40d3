// Prints the speed figures: npm run bench. Each is a ratio within one run, so that it holds on any machine.
import { measureOnPage, measureOnPages } from './browser'
import { measureFirstScreen } from './firstScreen'
import { leastSmooth, limits, mostCardsInPage } from './limits'
import { median } from './median'
import { countPresses } from './presses'

interface Ratio {
  ratio: number
}

interface Scrolled {
  smooth: number
  rows: number
}

let isSlow = false

function print(what: keyof typeof limits, ratio: number, more = '') {
  const limit = limits[what]
  const verdict = ratio <= limit ? '' : '  TOO SLOW'
  if (verdict) isSlow = true
  console.log(`${what.padEnd(58)} ${ratio.toFixed(2)} (at most ${limit})${more}${verdict}`)
}

async function printScrolling(what: string, page: string) {
  const { cards, bare } = await measureOnPage<Record<'cards' | 'bare', Scrolled>>(page, 'measureScrolling()')
  // If plain rows aren't smooth either, the machine is busy.
  const isJerky = cards.smooth < Math.min(leastSmooth, bare.smooth - 3) || cards.rows > mostCardsInPage
  if (isJerky) isSlow = true
  console.log(
    `${`Smooth frames of 100, through ${what}`.padEnd(58)} ${Math.round(cards.smooth)} (at least ${leastSmooth}; plain rows ${Math.round(bare.smooth)}), with ${cards.rows} cards in the page${isJerky ? '  TOO SLOW' : ''}`
  )
}

async function run() {
  const first = await measureFirstScreen()
  const printScreen = (what: keyof typeof limits, { time, ratio, empty }: typeof first.near) =>
    print(what, ratio, `  ${Math.round(time)} ms against ${Math.round(empty)} ms`)
  printScreen('First screen, against an empty page', first.near)
  printScreen('The same where services answer after 120 ms', first.away)
  printScreen('Home screen of a signed-in agent, against an empty page', first.home)
  printScreen('The same for an agent who comes back', first.again)
  printScreen('First screen of Sembrio, against an empty page', first.sembrio)
  console.log(`${'Scripts before the first screen, compressed'.padEnd(58)} ${Math.round(first.kilobytes)} KB`)

  const draft = await measureOnPage<Ratio>('draftWritePage', 'measure(20)')
  print('Write of a draft field with its observers, against SQLite', draft.ratio)

  const details = await measureOnPage<Ratio & { drawn: number }>('detailsPage', 'measureDetails(20)')
  print('A press on a counter with a full draft, against a new one', details.ratio)
  print('Fields of the unit that a keystroke draws anew', details.drawn)

  const { next, back, lead, insights } = await countPresses()
  print('Components in the fields of a step that Next leaves', next.inside)
  print('Components in cards, on the way back to My Listings', back.inside)
  print('Components in the cards beside a lead that is opened', lead.inside)
  print('Components that insights draw until they stand', insights.all)

  const buttons = await measureOnPage<Ratio>('buttonsPage', 'measureButtons(40)')
  print('500 buttons, against 500 bare pressables', buttons.ratio)

  // Browsers differ from one start to the next in which code they optimize, so take the median of several.
  const periods = await measureOnPages<Ratio>('insightsPage', 'measurePeriods(20)', 5)
  const ratio = median(periods.map(({ ratio }) => ratio))
  print('Insights over another period, against the bare chart', ratio)

  const listings = await measureOnPage<Ratio>('listingsPage', 'measureListings(30)')
  print('20 more listings with 5,000 held, against 100', listings.ratio)

  await printScrolling('5,000 listings', 'scrollPage')
  await printScrolling('5,000 of Sembrio', 'sembrioScrollPage')

  process.exitCode = isSlow ? 1 : 0
}

run()

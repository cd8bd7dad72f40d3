// Prints the speed figures: npm run bench. Each is a ratio within one run, so that it holds on any machine.
import { measureOnPage, measureOnPages } from './browser'
import { measureFirstScreen } from './firstScreen'
import { limits, maxCardsInPage, minSmoothFrames } from './limits'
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
  console.log(`${what.padEnd(62)} ${ratio.toFixed(2)} (at most ${limit})${more}${verdict}`)
}

async function printScrolling(what: string, page: string) {
  const { cards, bare } = await measureOnPage<Record<'cards' | 'bare', Scrolled>>(page, 'measureScrolling()')
  // If plain rows aren't smooth either, the machine is busy.
  const isJerky = cards.smooth < Math.min(minSmoothFrames, bare.smooth - 3) || cards.rows > maxCardsInPage
  if (isJerky) isSlow = true
  console.log(
    `${`Smooth frames per 100, scrolling ${what}`.padEnd(62)} ${Math.round(cards.smooth)} (at least ${minSmoothFrames}; plain rows ${Math.round(bare.smooth)}), with ${cards.rows} cards in the page${isJerky ? '  TOO SLOW' : ''}`
  )
}

async function run() {
  const first = await measureFirstScreen()
  const printScreen = (what: keyof typeof limits, { time, ratio, empty }: typeof first.near) =>
    print(what, ratio, `  ${Math.round(time)} ms vs ${Math.round(empty)} ms`)
  printScreen('First screen vs an empty page', first.near)
  printScreen('First screen with services that take 120 ms to respond', first.withDelay)
  printScreen('Home screen of a signed-in agent vs an empty page', first.home)
  printScreen('Home screen with a warm browser cache', first.again)
  printScreen('First screen of Sembrio vs an empty page', first.sembrio)
  console.log(`${'Scripts before the first screen, compressed'.padEnd(62)} ${Math.round(first.kilobytes)} KB`)

  const draft = await measureOnPage<Ratio>('draftWritePage', 'measure(20)')
  print('Saving a draft field with observers vs plain SQLite', draft.ratio)

  const details = await measureOnPage<Ratio & { rendered: number }>('detailsPage', 'measureDetails(20)')
  print('Press on a counter in a full draft vs an empty one', details.ratio)
  print('Fields that re-render after a keystroke', details.rendered)

  const { next, back, lead, insights } = await countPresses()
  print('Components that re-render in the previous step after Next', next.inside)
  print('Components that re-render on return to My Listings', back.inside)
  print('Components that re-render in the other leads’ cards', lead.inside)
  print('Components rendered to open a listing’s insights', insights.all)

  const buttons = await measureOnPage<Ratio>('buttonsPage', 'measureButtons(40)')
  print('500 buttons vs 500 plain pressables', buttons.ratio)

  // Browsers differ from one start to the next in which code they optimize, so take the median of several.
  const periods = await measureOnPages<Ratio>('insightsPage', 'measurePeriods(20)', 5)
  const ratio = median(periods.map(({ ratio }) => ratio))
  print('Changing the period of insights vs the chart alone', ratio)

  const listings = await measureOnPage<Ratio>('listingsPage', 'measureListings(30)')
  print('Next page of listings with 5,000 loaded vs 100', listings.ratio)

  await printScrolling('5,000 listings', 'scrollPage')
  await printScrolling('5,000 Sembrio listings', 'sembrioScrollPage')

  process.exitCode = isSlow ? 1 : 0
}

run()

import 'reflect-metadata'
import { createContainer } from '@core/container/container'
import { daysBetween, lastDays } from '@core/dates/days'
import { EnvModule } from '@core/environment/EnvModule'
import { HttpClient, type HttpRequest } from '@core/network/HttpClient'
import { setUpContainer } from '@core/results/rootContainer'
import { keyValueStoreId } from '@core/storage/keyValueStore'
import { initializeI18n } from '@core/translations/i18n'
import type { LpiOverview, LpiTrendPoint, PriceChange } from '@feature/unified-lpi/data/records'
import { DatePickerCodes } from '@feature/unified-lpi/enums'
import { fetchUnifiedLPI } from '@feature/unified-lpi/fetchUnifiedLPI'
import { buildPlotContent } from '@feature/unified-lpi/graph/buildPlotContent'
import { buildChartData } from '@feature/unified-lpi/graph/chartData'
import { choosePeriodAtom } from '@feature/unified-lpi/period/choosePeriodAtom'
import { overviewResultAtom } from '@feature/unified-lpi/state/resultAtoms'
import {
  COACHMARK_COMPLETED_KEY,
  LPI_ONBOARDING_SEEN_KEY,
  unifiedLPIStorage
} from '@feature/unified-lpi/state/unifiedLPIStorage'
import { openPlainStore } from '@platform/storage/plainStore'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { AgentInsightsModule } from '@service/agent-insights/AgentInsightsModule'
import { BffModule } from '@service/bff/BffModule'
import { LeadManagementModule } from '@service/lead-management/LeadManagementModule'
import { buildOption } from '@vimble/chart/buildOption'
import { CHART_HEIGHT } from '@vimble/chart/constants'
import { Vimble } from '@vimble/theme/Vimble'
import { BarChart, LineChart } from 'echarts/charts'
import { GridComponent, MarkLineComponent } from 'echarts/components'
import { init, use } from 'echarts/core'
import { SVGRenderer } from 'echarts/renderers'
import { registerRootComponent } from 'expo'
import { getDefaultStore, useSetAtom, useStore } from 'jotai'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { median } from './median'

// Switches a listing's insights from 30 days to 180 and back. Measures the time from the new data until everything
// shows it, compared with the bare charting library drawing the same chart.
const periods = [180, 30] as const

// Run idle callbacks at once, because waiting for touches to end doesn't count as work.
window.requestIdleCallback = work => {
  work({ didTimeout: false, timeRemaining: () => 0 })
  return 0
}

const ingestedAt = new Date().toISOString()

const figuresOf = (date: string, index: number): LpiTrendPoint => ({
  date,
  impressions: 300 + ((index * 37) % 90),
  views: 30 + ((index * 7) % 19),
  leads: index % 4,
  boost: index % 30 < 3,
  promoted: index % 45 > 35,
  ingestedAt
})

function overviewOf(days: string[]): LpiOverview {
  const trendData = days.map(figuresOf)
  const sum = (name: 'impressions' | 'views' | 'leads') => trendData.reduce((total, day) => total + day[name]!, 0)
  return {
    totalImpressions: sum('impressions'),
    totalViews: sum('views'),
    totalLeads: sum('leads'),
    trendData,
    ingestedAt: ''
  }
}

const changesOf = (days: string[]): PriceChange[] => [{ date: days.at(-9)!, oldPrice: 900_000, newPrice: 880_000 }]

/** Returns each service's response for the days in the URL. */
function respondTo(url: string): unknown {
  const [first, last] = url.match(/\d{4}-\d\d-\d\d/g) ?? []
  const days = daysBetween(first ?? '', last ?? '')
  if (url.includes('/overview')) return { overview: overviewOf(days) }
  if (url.includes('/price-change')) return { data: changesOf(days) }
  if (url.includes('/leads-count')) return { data: [{ totalLeads: days.length, sources: { CALL: days.length } }] }
  if (url.includes('/views-breakdown')) return { data: { summary: { totalGalleryCount: days.length * 20 } } }
  return {}
}

/** Responses held back until the measurement begins. Undefined if responses are delivered at once. */
let heldResponses: (() => void)[] | undefined
function send({ url }: HttpRequest): Promise<Response> {
  const text = JSON.stringify(respondTo(url))
  const response = new Response(text)
  response.text = async () => text
  const waiting = heldResponses
  return waiting ? new Promise(resolve => waiting.push(() => resolve(response))) : Promise.resolve(response)
}

let choose: (code: DatePickerCodes) => void
let store: ReturnType<typeof useStore>
function PeriodChooser() {
  choose = useSetAtom(choosePeriodAtom)
  store = useStore()
  return null
}
const renderPeriodChooser = () => <PeriodChooser />
const ignore = () => undefined

const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time))

/** Waits until the page is idle. Resolves to the time of its last change, including layout. */
async function lastChange() {
  let last = 0
  const observer = new MutationObserver(() => {
    document.body.getBoundingClientRect()
    last = performance.now()
  })
  observer.observe(document, { subtree: true, childList: true, attributes: true, characterData: true })
  do await pause(100)
  while (performance.now() - last < 90)
  observer.disconnect()
  return last
}

/**
 * Resolves to the time from `begin` until the page stops changing. Use it for both charts, because observing the page
 * and starting from idle cost time, too.
 */
async function timeOf(work: (begin: () => void) => void) {
  let start = Number.POSITIVE_INFINITY
  const last = lastChange()
  work(() => {
    start = performance.now()
  })
  const time = (await last) - start
  if (time < 0) throw new Error('Nothing has changed')
  return time
}

async function timeOurs(days: number) {
  const responses: (() => void)[] = []
  heldResponses = responses
  choose(String(days) as DatePickerCodes)
  await lastChange()
  heldResponses = undefined
  if (responses.length !== 4) throw new Error(`${responses.length} requests for a period`)
  let unsubscribe: () => void = ignore
  const time = await timeOf(begin => {
    unsubscribe = store.sub(overviewResultAtom, begin)
    for (const respond of responses) respond()
  })
  unsubscribe()
  const isRendered = document.querySelector('[data-testid="lpi-trend"]')?.getAttribute('aria-busy') !== 'true'
  if (!isRendered) throw new Error('The new period was not rendered')
  return time
}

function prepareBare(width: number) {
  use([BarChart, LineChart, GridComponent, MarkLineComponent, SVGRenderer])
  const place = document.createElement('div')
  place.style.cssText = `position:absolute;top:0;width:${width}px;height:${CHART_HEIGHT}px`
  document.body.append(place)
  const chart = init(place, null, { renderer: 'svg' })
  const vimble = Vimble.create()
  return async (count: number) => {
    const days = lastDays(count)
    const content = buildPlotContent(buildChartData('views', overviewOf(days), days), changesOf(days), false)
    const option = buildOption(content, vimble)
    await lastChange()
    return timeOf(begin => {
      begin()
      chart.setOption(option, { notMerge: true })
      chart.getZr().flush()
    })
  }
}

/** Resolves to the median of how many times as long as the bare chart the insights take. */
async function measurePeriods(runs: number) {
  const plot = document.querySelector('[data-testid="lpi-plot"]')!
  const timeBare = prepareBare(plot.getBoundingClientRect().width)
  const ratios: number[] = []
  for (let run = -5; run < runs; run++) {
    let [ours, bare] = [0, 0]
    for (const days of periods) {
      ours += await timeOurs(days)
      bare += await timeBare(days)
    }
    // The first runs only warm the page up.
    if (run >= 0) ratios.push(ours / bare)
  }
  return { ratio: median(ratios) }
}

const Stack = createNativeStackNavigator()

async function open() {
  await initializeI18n('en-SG')
  for (const key of [LPI_ONBOARDING_SEEN_KEY, COACHMARK_COMPLETED_KEY]) unifiedLPIStorage.set(key)
  const container = createContainer()
  container.bind(keyValueStoreId).toConstantValue(openPlainStore('bench'))
  container.bind(HttpClient).toConstantValue(new HttpClient(send)).whenDefault()
  container.loadSync(EnvModule, AgentInsightsModule, LeadManagementModule, BffModule)
  setUpContainer(getDefaultStore(), container)
  const UnifiedLPINavigator = await fetchUnifiedLPI()

  registerRootComponent(() => (
    <SafeAreaProvider>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Insights">
            {() => (
              <UnifiedLPINavigator
                listingId="1"
                agentId="1"
                onNavigateToLeads={ignore}
                renderCoachmark={renderPeriodChooser}
              />
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  ))
  while (!document.querySelector('[data-testid="lpi-plot"] svg')) await pause(50)
  Object.assign(window, { measurePeriods })
}

open()

import type { ProjectDetails } from '@service/project-details/ProjectDetails'
import { makeAutoObservable, observable } from 'mobx'
import type { InsightType } from '../../../base/constants/insightType'
import { STATUS } from '../../../base/constants/network'
import { NET_INFO } from '../../../base/constants/screenNames'
import { TransactionTypeSg } from '../../../base/constants/transactions'
import { NavigationService } from '../../../base/navigation/NavigationService'
import { RequestError } from '../../../base/network/RequestError'
import { discardResponses, runRequest } from '../../../base/network/runRequest'
import type { AppState } from '../../../stores/AppState'
import { getBathroomCountFromSelection, getBedroomCountFromSelection, isStudio } from '../unit-type/roomCounts'
import { type ChartType, DateRange, DateRangeFilter, IntentType, type ScreenType } from './choices'
import type { TransactionFilters } from './filters'
import {
  type Aggregation,
  type Edge,
  type ProjectHome,
  type ProjectMetaData,
  type ProjectValuationEstimate,
  type RentalResponse,
  type RentalTransaction,
  ResolutionLevels,
  type SalesCount,
  type SalesResponse,
  type SalesTransaction,
  type SimilarListing,
  type SimilarListingsResponse,
  type UnitValuationEstimate
} from './records'

type Choice = 'unit' | 'unitType' | 'intentType' | 'filters'

/** Loaded data, and the selections that it depends on besides the project. If one changes, the data is cleared. */
const dependencies = {
  projectHomes: [],
  tsotProjectMetaData: [],
  tsotSalesAggregationData: [],
  currentProject: ['unit', 'unitType', 'intentType'],
  tenureType: ['unit', 'unitType', 'intentType'],
  tsotData: ['unit', 'unitType'],
  tsotRentalData: ['unit', 'unitType'],
  pastTransactions: ['unit', 'unitType', 'intentType'],
  pastTransactionsForGraph: ['unit', 'unitType', 'intentType'],
  salesForAiSummary: ['unit', 'unitType'],
  rentalsForAiSummary: ['unit', 'unitType'],
  similarProjects: ['unit', 'unitType', 'intentType'],
  similarProjectNames: ['unit', 'unitType', 'intentType'],
  similarSalesTransaction: ['unit', 'unitType', 'filters'],
  similarRentalTransaction: ['unit', 'unitType', 'filters'],
  similarListings: ['unit', 'unitType', 'intentType'],
  projectValuationEstimates: ['unitType'],
  unitValuationEstimates: ['unit']
} satisfies Record<string, Choice[]>
type Answer = keyof typeof dependencies

/** What can be loaded: data, its next page, or what the search needs. */
export type Piece = Answer | `${Answer}/more` | 'suggestions' | 'projectDetails'

export type PieceState = 'loading' | 'failed' | 'answered'

interface Step<T> {
  piece: Piece
  send: () => Promise<T>
  /** Stores the response. Also called after a successful retry. */
  write: (answer: T) => void
  /** Whether an error opens the screen with the retry button. Without a response, `status` is undefined. */
  opensNetInfo?: (status?: number) => boolean
}

const hasBrokenDown = (status?: number) => status !== undefined && [500, 502, 503, 504].includes(status)
export const isUnreachable = (status?: number) => !status || STATUS.includes(status)

interface Screen {
  isFocused: () => boolean
}

const noListings: SimilarListingsResponse = { listings: [], resolutionLevel: ResolutionLevels.ProjectId, count: 0 }
const usualFilters = (): TransactionFilters => ({ contractDate: DateRangeFilter(DateRange.Past1Year) })

/** The project or unit that the agent is looking at, and all data loaded about it. */
export class UnitInsightsData {
  insightType: InsightType | undefined = undefined
  intentType: IntentType | undefined = IntentType.Sale
  screenType: ScreenType | undefined = undefined

  projectDetails: ProjectDetails | undefined = undefined
  projectDetailsError = false
  unitDetails: ProjectHome | undefined = undefined
  selectedBedBathValues: string[] = []

  projectHomes: ProjectHome[] | undefined = undefined
  tsotProjectMetaData: ProjectMetaData | undefined = undefined
  tsotSalesAggregationData: SalesCount | undefined = undefined
  currentProject: Edge<SalesTransaction | RentalTransaction> | undefined = undefined
  tenureType: string | undefined = undefined
  tsotData: SalesResponse | undefined = undefined
  tsotRentalData: RentalResponse | undefined = undefined
  pastTransactions: Aggregation | undefined = undefined
  pastTransactionsForGraph: Aggregation | undefined = undefined
  salesForAiSummary: Aggregation | undefined = undefined
  rentalsForAiSummary: Aggregation | undefined = undefined
  projectValuationEstimates: ProjectValuationEstimate[] | undefined = undefined
  unitValuationEstimates: UnitValuationEstimate | undefined = undefined

  chartType: ChartType | undefined = undefined
  years: string | undefined = undefined

  filters = usualFilters()
  selectedDatelabel: string = DateRange.Past1Year
  similarProjects: Edge<SalesTransaction | RentalTransaction>[] | undefined = undefined
  similarProjectNames: string[] = []
  similarSalesTransaction: SalesResponse | undefined = undefined
  similarRentalTransaction: RentalResponse | undefined = undefined
  similarListings = noListings

  /** Finished summaries by type. */
  readonly aiSummaries = observable.map<string, string | string[]>([], { deep: false })

  /** Unfinished summaries by type, with the text that the agent can already read. */
  readonly unfinishedSummaries = new Map<string, string | string[]>()

  /** Names of queries that the service only supports in their short form. Cleared with each project. */
  readonly refused = new Set<string>()

  /** Increases whenever the agent selects another project, unit, unit type or intent. */
  choice = 0

  /** Open screens, the newest last. */
  private readonly screens: Screen[] = []
  private readonly states = observable.map<Piece, PieceState>()
  private readonly failures = observable.map<Piece, { text: string; retry: () => unknown }>([], { deep: false })

  constructor(readonly appStateStore: Pick<AppState, 'locale'>) {
    makeAutoObservable<UnitInsightsData, 'screens' | 'states' | 'failures'>(
      this,
      {
        appStateStore: false,
        refused: false,
        aiSummaries: false,
        unfinishedSummaries: false,
        screens: false,
        states: false,
        failures: false,
        stateOf: false
      },
      { autoBind: true, deep: false }
    )
  }

  /**
   * Loads a piece of data. All requests go through here. The response is only stored and returned if no newer request
   * for this piece has been sent and the selections that it depends on are still the same.
   */
  async load<T>(step: Step<T>): Promise<T | undefined> {
    const { piece, send, write, opensNetInfo = hasBrokenDown } = step
    let counted: T | undefined
    let isOffered = false
    const asking = this.screens.at(-1)
    // Don't open the retry screen if the agent has left this one.
    const isAwaited = () => !asking || (this.screens.includes(asking) && this.screens.some(each => each.isFocused()))
    await runRequest({
      place: [this, piece],
      send,
      loading: isBeginning => {
        if (!isBeginning) return
        this.states.set(piece, 'loading')
        this.failures.delete(piece)
      },
      write: answer => {
        write(answer)
        this.states.set(piece, 'answered')
        counted = answer
      },
      writeFailure: error => {
        this.states.set(piece, 'failed')
        this.failures.set(piece, { text: String(error), retry: () => this.load(step) })
        isOffered = isAwaited() && opensNetInfo(error instanceof RequestError ? error.response?.status : undefined)
      },
      log: `Error while fetching ${piece}`
    })
    if (isOffered) NavigationService.navigate(NET_INFO, { onTryAgain: this.tryAgain })
    return counted
  }

  /** Assigns all further requests to this screen. Returns the function to call when the screen closes. */
  enter(screen: Screen): () => void {
    this.screens.push(screen)
    return () => void this.screens.splice(this.screens.indexOf(screen), 1)
  }

  /** Counts as loading if it hasn't been requested yet, because it soon will be. */
  readonly stateOf = (piece: Piece): PieceState => this.states.get(piece) ?? 'loading'

  /** Retries all failed requests. */
  tryAgain() {
    for (const { retry } of [...this.failures.values()]) void retry()
  }

  get isLoadingTsot(): boolean {
    return [...this.states.values()].includes('loading')
  }

  /** Message of the last failure. */
  get tsotError(): string | undefined {
    return [...this.failures.values()].at(-1)?.text
  }

  /** Rooms of the selected unit type. An empty text stands for any number. */
  get projectInsightsBedBath(): { bed: string; bath: string } | undefined {
    const { selectedBedBathValues: chosen } = this
    if (chosen.length === 0) return undefined
    const shown = (count: string) => (count === '0' ? '' : count)
    return {
      bed: isStudio(chosen) ? '0' : shown(getBedroomCountFromSelection(chosen)),
      bath: shown(getBathroomCountFromSelection(chosen))
    }
  }

  get unitAreaSqft(): number | undefined {
    return this.unitDetails?.areaSqft
  }

  get unitBedrooms(): number | undefined {
    return this.unitDetails?.bedrooms
  }

  get unitBathrooms(): number | undefined {
    return this.unitDetails?.bathrooms
  }

  get pastTransactionsForAiSummary(): { [type in TransactionTypeSg]?: Aggregation } {
    return { SALES: this.salesForAiSummary, RENTALS: this.rentalsForAiSummary }
  }

  get valuationEstimateData() {
    const { projectValuationEstimates, unitValuationEstimates } = this
    return { projectValuationEstimates, unitValuationEstimates }
  }

  setInsightType(type: InsightType) {
    this.insightType = type
  }

  setScreenType(type: ScreenType | undefined) {
    this.screenType = type
  }

  /** Selects a project, and clears all data about the previous one. */
  setUnitInsightsProjectDetails(project: ProjectDetails | undefined) {
    this.projectDetails = project
    this.projectDetailsError = false
    this.refused.clear()
    this.unitDetails = undefined
    this.selectedBedBathValues = []
    const { projectName, ...filters } = this.filters
    // Recalculate the range, because the app may have been open since yesterday.
    this.filters = { ...filters, contractDate: DateRangeFilter(this.selectedDatelabel) }
    this.emptyWhatDependsOn()
  }

  setProjectDetailsError(hasFailed: boolean) {
    this.projectDetailsError = hasFailed
  }

  setUnitDetails(unit: ProjectHome | undefined) {
    this.unitDetails = unit
    this.emptyWhatDependsOn('unit')
  }

  /** Also clears the unit type, because sales and rentals have different ones. */
  setIntentType(intent: IntentType) {
    if (intent === this.intentType) return
    this.intentType = intent
    this.emptyWhatDependsOn('intentType')
    this.setSelectedBedBathValues([])
  }

  setSelectedBedBathValues(values: string[]) {
    if (values.join() === this.selectedBedBathValues.join()) return
    this.selectedBedBathValues = values
    this.emptyWhatDependsOn('unitType')
  }

  /** Sets the filters for the list of similar transactions. */
  setFilters(filters: TransactionFilters) {
    this.filters = filters
    this.emptyWhatDependsOn('filters')
  }

  setSelectedDatelabel(label: string) {
    this.selectedDatelabel = label
  }

  setProjectHomes(homes: ProjectHome[]) {
    this.projectHomes = homes
  }

  setTsotProjectMetaData(answer: ProjectMetaData) {
    this.tsotProjectMetaData = answer
  }

  setTsotSalesAggregationData(answer: SalesCount) {
    this.tsotSalesAggregationData = answer
  }

  setCurrentProject(transaction: Edge<SalesTransaction | RentalTransaction>) {
    this.currentProject = transaction
  }

  setTenureType(tenure: string | undefined) {
    this.tenureType = tenure
  }

  setPastTransactions(answer: Aggregation) {
    this.pastTransactions = answer
  }

  setPastTransactionsForGraph(answer: Aggregation) {
    this.pastTransactionsForGraph = answer
  }

  setPastTransactionsForAiSummary(type: TransactionTypeSg, answer: Aggregation) {
    if (type === TransactionTypeSg.Sales) this.salesForAiSummary = answer
    else this.rentalsForAiSummary = answer
  }

  /** Sets the kind of chart, and the number of years in its title. */
  setChart(type: ChartType, years: string) {
    this.chartType = type
    this.years = years
  }

  setSimilarProjects(projects: Edge<SalesTransaction | RentalTransaction>[], names: string[]) {
    this.similarProjects = projects
    this.similarProjectNames = names
  }

  setSimilarListings(listings: SimilarListing[], resolutionLevel: ResolutionLevels, count: number) {
    this.similarListings = { listings, resolutionLevel, count }
  }

  setProjectValuationEstimates(estimates: ProjectValuationEstimate[] | undefined) {
    this.projectValuationEstimates = estimates
  }

  setUnitValuationEstimates(estimate: UnitValuationEstimate | undefined) {
    this.unitValuationEstimates = estimate
  }

  /** Stores a finished summary, unless the selection has changed since it was requested. */
  setAiSummary(type: string, content: string | string[], choice: number) {
    if (choice === this.choice) this.aiSummaries.set(type, content)
  }

  clearAiSummary() {
    this.aiSummaries.clear()
    this.unfinishedSummaries.clear()
  }

  clear() {
    this.setUnitInsightsProjectDetails(undefined)
    discardResponses(this)
    this.states.clear()
    this.failures.clear()
    this.intentType = IntentType.Sale
    this.screenType = undefined
    this.chartType = undefined
    this.years = undefined
    this.selectedDatelabel = DateRange.Past1Year
    this.filters = usualFilters()
  }

  /** Clears the data that depends on a selection or, without one, all data about the project. */
  private emptyWhatDependsOn(changed?: Choice) {
    for (const [name, choices] of Object.entries(dependencies) as [Answer, Choice[]][]) {
      if (changed && !choices.includes(changed)) continue
      for (const piece of [name, `${name}/more`] as const) {
        discardResponses(this, piece)
        this.states.delete(piece)
        this.failures.delete(piece)
      }
      Object.assign(this, { [name]: initial[name] })
    }
    if (changed === 'filters') return
    this.choice += 1
    this.clearAiSummary()
  }
}

const initial: { [name in Answer]?: unknown } = { similarProjectNames: [], similarListings: noListings }

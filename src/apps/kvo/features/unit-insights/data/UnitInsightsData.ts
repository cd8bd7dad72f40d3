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

type Selection = 'unit' | 'unitType' | 'intentType' | 'filters'

/** Selections on which each piece of data depends, besides the project. When one changes, the data is cleared. */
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
} satisfies Record<string, Selection[]>
type DataKey = keyof typeof dependencies

/** Data that is loaded with one request: a property of the store, its next page, or data for the search. */
export type Piece = DataKey | `${DataKey}/more` | 'suggestions' | 'projectDetails'

export type PieceState = 'loading' | 'failed' | 'loaded'

interface LoadRequest<T> {
  piece: Piece
  send: () => Promise<T>
  /** Stores the response. Also called after a successful retry. */
  write: (response: T) => void
  /** Whether an error opens the screen with the retry button. Without a response, `status` is undefined. */
  opensNetInfo?: (status?: number) => boolean
}

const isServerError = (status?: number) => status !== undefined && [500, 502, 503, 504].includes(status)
export const isUnreachable = (status?: number) => !status || STATUS.includes(status)

interface Screen {
  isFocused: () => boolean
}

const noListings: SimilarListingsResponse = { listings: [], resolutionLevel: ResolutionLevels.ProjectId, count: 0 }
const defaultFilters = (): TransactionFilters => ({ contractDate: DateRangeFilter(DateRange.Past1Year) })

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

  filters = defaultFilters()
  selectedDatelabel: string = DateRange.Past1Year
  similarProjects: Edge<SalesTransaction | RentalTransaction>[] | undefined = undefined
  similarProjectNames: string[] = []
  similarSalesTransaction: SalesResponse | undefined = undefined
  similarRentalTransaction: RentalResponse | undefined = undefined
  similarListings = noListings

  /** Finished summaries by type. */
  readonly aiSummaries = observable.map<string, string | string[]>([], { deep: false })

  /** Text received so far for summaries that are still being streamed, by type. */
  readonly unfinishedSummaries = new Map<string, string | string[]>()

  /** Names of queries for which the service only supports basic fields. Cleared when the agent selects a project. */
  readonly basicOnlyQueries = new Set<string>()

  /** Increases whenever the agent selects another project, unit, unit type or intent. */
  selectionVersion = 0

  /** Open screens, the newest last. */
  private readonly screens: Screen[] = []
  private readonly states = observable.map<Piece, PieceState>()
  private readonly failures = observable.map<Piece, { text: string; retry: () => unknown }>([], { deep: false })

  constructor(readonly appStateStore: Pick<AppState, 'locale'>) {
    makeAutoObservable<UnitInsightsData, 'screens' | 'states' | 'failures'>(
      this,
      {
        appStateStore: false,
        basicOnlyQueries: false,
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
  async load<T>(request: LoadRequest<T>): Promise<T | undefined> {
    const { piece, send, write, opensNetInfo = isServerError } = request
    let result: T | undefined
    let shouldOfferRetry = false
    const requestingScreen = this.screens.at(-1)
    // Don't open the retry screen if the agent has left this one.
    const isScreenOpen = () =>
      !requestingScreen || (this.screens.includes(requestingScreen) && this.screens.some(each => each.isFocused()))
    await runRequest({
      target: [this, piece],
      send,
      loading: isLoading => {
        if (!isLoading) return
        this.states.set(piece, 'loading')
        this.failures.delete(piece)
      },
      write: response => {
        write(response)
        this.states.set(piece, 'loaded')
        result = response
      },
      writeFailure: error => {
        this.states.set(piece, 'failed')
        this.failures.set(piece, { text: String(error), retry: () => this.load(request) })
        shouldOfferRetry =
          isScreenOpen() && opensNetInfo(error instanceof RequestError ? error.response?.status : undefined)
      },
      log: `Error while fetching ${piece}`
    })
    if (shouldOfferRetry) NavigationService.navigate(NET_INFO, { onTryAgain: this.tryAgain })
    return result
  }

  /**
   * Registers a screen, so that its failed requests don't open the retry screen after it has closed. Returns the
   * function to call when the screen closes.
   */
  registerScreen(screen: Screen): () => void {
    this.screens.push(screen)
    return () => void this.screens.splice(this.screens.indexOf(screen), 1)
  }

  /**
   * Returns the state of a piece of data. Data that hasn't been requested yet counts as loading, because the request
   * follows soon.
   */
  readonly stateOf = (piece: Piece): PieceState => this.states.get(piece) ?? 'loading'

  /** Retries all failed requests. */
  tryAgain() {
    for (const { retry } of [...this.failures.values()]) void retry()
  }

  get isLoadingTsot(): boolean {
    return [...this.states.values()].includes('loading')
  }

  /** Error message of the request that failed last. */
  get tsotError(): string | undefined {
    return [...this.failures.values()].at(-1)?.text
  }

  /** Number of bedrooms and bathrooms of the selected unit type. An empty string means any number. */
  get projectInsightsBedBath(): { bed: string; bath: string } | undefined {
    const { selectedBedBathValues: selected } = this
    if (selected.length === 0) return undefined
    const shown = (count: string) => (count === '0' ? '' : count)
    return {
      bed: isStudio(selected) ? '0' : shown(getBedroomCountFromSelection(selected)),
      bath: shown(getBathroomCountFromSelection(selected))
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
    this.basicOnlyQueries.clear()
    this.unitDetails = undefined
    this.selectedBedBathValues = []
    const { projectName, ...filters } = this.filters
    // Recalculate the range, because the app may have been open since yesterday.
    this.filters = { ...filters, contractDate: DateRangeFilter(this.selectedDatelabel) }
    this.clearDependentData()
  }

  setProjectDetailsError(hasFailed: boolean) {
    this.projectDetailsError = hasFailed
  }

  setUnitDetails(unit: ProjectHome | undefined) {
    this.unitDetails = unit
    this.clearDependentData('unit')
  }

  /** Sets the intent, and clears the unit type, because sales and rentals have different unit types. */
  setIntentType(intent: IntentType) {
    if (intent === this.intentType) return
    this.intentType = intent
    this.clearDependentData('intentType')
    this.setSelectedBedBathValues([])
  }

  setSelectedBedBathValues(values: string[]) {
    if (values.join() === this.selectedBedBathValues.join()) return
    this.selectedBedBathValues = values
    this.clearDependentData('unitType')
  }

  /** Sets the filters for the list of similar transactions. */
  setFilters(filters: TransactionFilters) {
    this.filters = filters
    this.clearDependentData('filters')
  }

  setSelectedDatelabel(label: string) {
    this.selectedDatelabel = label
  }

  setProjectHomes(homes: ProjectHome[]) {
    this.projectHomes = homes
  }

  setTsotProjectMetaData(response: ProjectMetaData) {
    this.tsotProjectMetaData = response
  }

  setTsotSalesAggregationData(response: SalesCount) {
    this.tsotSalesAggregationData = response
  }

  setCurrentProject(transaction: Edge<SalesTransaction | RentalTransaction>) {
    this.currentProject = transaction
  }

  setTenureType(tenure: string | undefined) {
    this.tenureType = tenure
  }

  setPastTransactions(response: Aggregation) {
    this.pastTransactions = response
  }

  setPastTransactionsForGraph(response: Aggregation) {
    this.pastTransactionsForGraph = response
  }

  setPastTransactionsForAiSummary(type: TransactionTypeSg, response: Aggregation) {
    if (type === TransactionTypeSg.Sales) this.salesForAiSummary = response
    else this.rentalsForAiSummary = response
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
  setAiSummary(type: string, content: string | string[], selectionVersion: number) {
    if (selectionVersion === this.selectionVersion) this.aiSummaries.set(type, content)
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
    this.filters = defaultFilters()
  }

  /** Clears the data that depends on the changed selection, or all of the project's data if `changed` is omitted. */
  private clearDependentData(changed?: Selection) {
    for (const [name, selections] of Object.entries(dependencies) as [DataKey, Selection[]][]) {
      if (changed && !selections.includes(changed)) continue
      for (const piece of [name, `${name}/more`] as const) {
        discardResponses(this, piece)
        this.states.delete(piece)
        this.failures.delete(piece)
      }
      Object.assign(this, { [name]: initial[name] })
    }
    if (changed === 'filters') return
    this.selectionVersion += 1
    this.clearAiSummary()
  }
}

const initial: { [name in DataKey]?: unknown } = { similarProjectNames: [], similarListings: noListings }

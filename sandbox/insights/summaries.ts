interface SummaryRequest {
  insightTypes?: string[]
  context?: Record<string, unknown>
}

const sentences: Record<string, string> = {
  UNIT_OVERVIEW: 'A well-kept home in {name}, close to shops and trains. Homes like it are asked for all year.',
  UNIT_VALUATION_ESTIMATE: 'The estimate for this home in {name} follows from the newest sales of its size nearby.',
  UNIT_PAST_TRANSACTIONS: 'Prices in {name} have risen a little each year, without sudden changes.',
  UNIT_RECENTLY_TRANSACTED: 'Similar homes near {name} went for about the same price per square foot.',
  PROJECT_TALKING_POINTS: '{name} has held its value well. Families like its size and its quiet street.',
  PROJECT_VALUATION_JUSTIFICATION: 'The estimates for {name} follow from what was sold there in the last years.',
  PROJECT_RECENTLY_TRANSACTED: 'Projects around {name} were sold at similar prices in the last months.',
  PROJECT_PAST_TRANSACTIONS: 'Homes in {name} change hands every month, most of them with a gain.'
}

/** Yields the events that stream a summary of each type, word by word. */
export function* summaryEvents({ insightTypes = [], context = {} }: SummaryRequest): Generator<[string, object]> {
  const name = String(context.projectName ?? 'this project')
  yield ['stream_start', {}]
  for (const insight_type of insightTypes) {
    const text = sentences[insight_type]?.replace('{name}', name)
    if (!text) {
      yield ['error', { insight_type, message: 'There is no such summary' }]
      return
    }
    yield ['insight_start', { insight_type }]
    for (const content of text.match(/\S+\s*/g) ?? []) yield ['insight_chunk', { insight_type, content }]
    yield ['insight_complete', { insight_type }]
  }
  yield ['stream_complete', {}]
}

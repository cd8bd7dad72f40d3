/*
 * Sends the analytics events of the insights. Each tracking function goes through one helper,
 * which reads the shared context at that moment, adds the event's own properties and its label,
 * and passes the result to the screen's event tracker. Callers therefore supply only what is
 * specific to their event.
 */
import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { BuildProfile } from '@platform/build/BuildProfile'
import { atom, useSetAtom } from 'jotai'
import { useMemo } from 'react'
import { Platform } from 'react-native'
import { LpiAction, type LpiDatePickerSelection, LpiMarket, type LpiMetric } from './enums'
import { configAtom } from './state/configAtom'
import { accountTypeAtom, entrySourceAtom, packageTypeAtom } from './state/hostAtoms'

/** Name and category of all analytics events of the insights. */
const LPI_EVENT = 'unified_lpi'

/** Returns the data that all events contain. Read only when an event is sent, so that changes cause no renders. */
const contextAtom = atom(null, get => {
  const { listingId, agentId } = get(configAtom)
  // Only one build profile has a market of its own. Any other profile, including a new one, is
  // reported as the second market.
  const market = BuildProfile.current === BuildProfile.Sembrio ? LpiMarket.Sbo : LpiMarket.Kvomy
  return {
    category: LPI_EVENT,
    agentId: agentId || undefined,
    listing_id: listingId,
    client_type: market,
    market,
    platform: Platform.OS,
    packageType: get(packageTypeAtom) || undefined,
    accountType: get(accountTypeAtom) || undefined,
    entry_source: get(entrySourceAtom)
  }
})

/** Returns a tracking function for each analytics event. */
export function useUnifiedLPIAnalytics() {
  const track = useScreenEventTracker()
  // Calling this runs the write function of contextAtom and returns its result.
  const readContext = useSetAtom(contextAtom)
  // Keeps the same functions between renders while the tracker stays the same, so they can be
  // dependencies of effects.
  return useMemo(() => {
    // The order matters: properties override the context, and nothing can override the label. A
    // metric click, for example, sends the context, the metric and the MetricClick label.
    const send = (label: LpiAction, properties?: object) => track(LPI_EVENT, { ...readContext(), ...properties, label })
    return {
      trackLanding: () => send(LpiAction.LpiLanding),
      trackOverviewImpression: () => send(LpiAction.PerformanceOverviewImpression),
      trackDatePickerClick: () => send(LpiAction.DatePickerClick),
      trackDatePickerSelection: (properties: {
        selection: LpiDatePickerSelection
        customStartDate?: string
        customEndDate?: string
      }) => send(LpiAction.DatePickerSelection, properties),
      trackMetricClick: (properties: { metric: LpiMetric }) => send(LpiAction.MetricClick, properties),
      trackViewTrendBreakdownClick: (properties: { metric: LpiMetric }) =>
        send(LpiAction.ViewTrendBreakdownClick, properties),
      // This function and the next one send an event at every call. The caller has to make sure
      // that it is the first interaction.
      trackGraphClickFirstInteraction: () => send(LpiAction.GraphClickFirstInteraction),
      trackGraphHoverFirstInteraction: () => send(LpiAction.GraphHoverFirstInteraction),
      trackLearnMoreClick: () => send(LpiAction.LearnMoreClick)
    }
  }, [track, readContext])
}

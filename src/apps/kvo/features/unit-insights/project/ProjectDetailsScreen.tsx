/*
 * Puts the project page together and starts its requests. The unit metadata and sales aggregation
 * are requested as soon as there is a project id, while the requests shared by the cards wait
 * until the unit types are ready. On leaving, the sale or rent choice may be put back.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { CondoPropertyTypes, PropertyTypeGroup } from '../../../base/constants/transactions'
import { useStore } from '../../../stores/StoreProvider'
import { useProjectDetails } from '../data/useProjectDetails'
import { useTsot } from '../data/useTsot'
import { InsightPage } from '../page/InsightPage'
import { useInsightRequests } from '../page/useInsightRequests'
import { ProjectDetailsNavigationData, ProjectDetailsSectionMapping } from '../sections/mappings'
import { SimilarUnits } from '../similar/SimilarUnits'
import { PricingSection } from './PricingSection'
import { ProjectOverviewSection } from './ProjectOverviewSection'
import { unitTypesOf, useUnitTypes } from './useUnitTypes'

/** All insights into the selected project. */
export const ProjectDetailsScreen = observer(() => {
  const { unitInsightsData: store } = useStore()
  const { projectDetails } = store
  const { projectId } = useProjectDetails()
  const { getUnitMetaData, getSalesAggregationData } = useTsot()
  const { isUnitTypeReady } = useUnitTypes()
  // False while the details are missing, so for a condo the effect below runs again once they
  // arrive, this time with the condo property types.
  const isCondo = projectDetails?.property_type_group === PropertyTypeGroup.Condo

  useEffect(() => {
    if (!projectId) return
    void getUnitMetaData({ propertyIdOssel: projectId, ...(isCondo && { propertyTypeLiteral: CondoPropertyTypes }) })
    void getSalesAggregationData(projectId)
  }, [projectId, isCondo, getUnitMetaData, getSalesAggregationData])
  useInsightRequests(isUnitTypeReady)

  // The intent is remembered when the effect runs on mount, and the metadata is read from the
  // store at cleanup, so it is the latest. With 3 sales types and no rental types the initial
  // intent is restored, while with 3 and 2 the agent's last choice stays. Without metadata nothing
  // changes.
  useEffect(() => {
    const { intentType: initialIntent } = store
    return () => {
      const types = store.tsotProjectMetaData && unitTypesOf(store.tsotProjectMetaData)
      // A project with only sales or only rentals changes the intent, so restore the agent's own choice for the next
      // project.
      if (initialIntent && types && !(types.sales.length && types.rentals.length)) store.setIntentType(initialIntent)
    }
  }, [store])

  return (
    <InsightPage id="project-details" mapping={ProjectDetailsSectionMapping} sections={ProjectDetailsNavigationData}>
      <ProjectOverviewSection />
      <PricingSection />
      <SimilarUnits />
    </InsightPage>
  )
})

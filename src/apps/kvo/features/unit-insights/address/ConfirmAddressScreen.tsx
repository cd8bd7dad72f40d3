import { Surface } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ActionLabel, Category, Event, SegmentActions } from '../../../base/analytics/listingEvents'
import { CondoPropertyTypes, PropertyTypeGroup } from '../../../base/constants/transactions'
import { useSegment } from '../../../base/contexts/useSegment'
import { useStore } from '../../../stores/StoreProvider'
import { useProjectDetails } from '../data/useProjectDetails'
import { useRequestingScreen } from '../data/useRequestingScreen'
import { useTsot } from '../data/useTsot'
import { UnitForm } from './UnitForm'

/** Form for HDB (public housing) units, whose records contain a range of floors instead of the exact floor. */
export const ConfirmAddressHdb = () => <UnitForm parts={['block', 'storey', 'flatTypeName']} />
export const ConfirmAddressCondo = () => <UnitForm parts={['block', 'floor', 'stack']} />

/** Lets the agent select a unit of the project. */
export const ConfirmAddressScreen = observer(() => {
  useRequestingScreen()
  const { unitInsightsData: store } = useStore()
  const { projectId, projectName, propertyType = '' } = useProjectDetails()
  const { getProjectHomes, getUnitMetaData, getSalesAggregationData } = useTsot()
  const { sendEvent } = useSegment()
  const { projectDetails } = store
  const group = projectDetails?.property_type_group

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once when the screen opens
  useEffect(() => {
    store.clearAiSummary()
    sendEvent(Category.UnitInsights, Event.UnitInsights, {
      action: SegmentActions.ConfirmAddressPage,
      label: ActionLabel.ConfirmAddressPage,
      address: projectName,
      propertyType
    })
  }, [])

  useEffect(() => {
    if (!projectId) return
    const isCondo = projectDetails?.property_type_group === PropertyTypeGroup.Condo
    const filters = { propertyIdOssel: projectId, ...(isCondo && { propertyTypeLiteral: CondoPropertyTypes }) }
    void getProjectHomes(filters)
    void getUnitMetaData(filters)
    void getSalesAggregationData(projectId)
  }, [projectDetails, projectId, getProjectHomes, getUnitMetaData, getSalesAggregationData])

  return (
    <Surface backgroundColor="fill/neutral/secondary" style={{ flex: 1 }}>
      {group === PropertyTypeGroup.Condo && <ConfirmAddressCondo />}
      {group === PropertyTypeGroup.Hdb && <ConfirmAddressHdb />}
    </Surface>
  )
})

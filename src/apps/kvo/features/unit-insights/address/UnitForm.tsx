import { KeyboardScrollView } from '@platform/KeyboardScrollView'
import { useNavigation } from '@react-navigation/native'
import { useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ActionLabel, Category, Event, SegmentActions } from '../../../base/analytics/listingEvents'
import { UNIT_DETAILS } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useSegment } from '../../../base/contexts/useSegment'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useStore } from '../../../stores/StoreProvider'
import { CardState } from '../cards/CardState'
import { NoDataFound } from '../cards/NoDataFound'
import { useProjectDetails } from '../data/useProjectDetails'
import { BlockModal } from './BlockModal'
import { ConfirmAddressBottomCTAs } from './ConfirmAddressBottomCTAs'
import { ConfirmAddressImage } from './ConfirmAddressImage'
import { ConfirmAddressTitle } from './ConfirmAddressTitle'
import { DropdownCta } from './DropdownCta'
import { type UnitPart, useUnitChoice } from './useUnitChoice'

/** Asks for a unit part by part, and opens what is known about it. */
export const UnitForm = observer(({ parts }: { parts: readonly UnitPart[] }) => {
  const { unitInsightsData: store } = useStore()
  const { propertyType = '' } = useProjectDetails()
  const { sendEvent } = useSegment()
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { bottom } = useSafeAreaInsets()
  const navigation = useNavigation<ScreenNavigation>()
  const homes = store.tsotProjectMetaData?.projectHomesSG ?? []
  const { steps, unit, choose } = useUnitChoice(parts, homes)
  const [openPart, setOpenPart] = useState<UnitPart>()
  // The sheet keeps its list while it closes.
  const [shownPart, setShownPart] = useState(parts[0]!)
  const shown = steps.find(({ part }) => part === shownPart)!

  function handleViewUnitInsights() {
    if (!unit) return
    sendEvent(Category.UnitInsights, Event.UnitInsights, {
      label: ActionLabel.UnitInsightsViewAllInsightsButtonClick,
      action: SegmentActions.UnitInsightsViewAllInsightsButtonClick,
      propertyType
    })
    store.setUnitDetails(unit)
    navigation.navigate(UNIT_DETAILS, {})
  }

  return (
    <KeyboardScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ padding: spacing('x4'), paddingBottom: bottom + spacing('x4'), gap: spacing('x4') }}
    >
      <ConfirmAddressTitle />
      <ConfirmAddressImage />
      <CardState pieces={['tsotProjectMetaData']}>
        {homes.length === 0 ? (
          <NoDataFound messageId="unit_insights.confirm_address_screen.no_homes" />
        ) : (
          steps.map(({ part, options, value }) => (
            <DropdownCta
              key={part}
              testID={`unit-${part}`}
              title={formatMessage({ id: `unit_insights.confirm_address_screen.${part}` })}
              placeholder={formatMessage({ id: `unit_insights.confirm_address_screen.${part}.placeholder` })}
              selectedValue={value}
              isDisabled={options.length === 0}
              onPress={() => {
                setShownPart(part)
                setOpenPart(part)
              }}
            />
          ))
        )}
      </CardState>
      <ConfirmAddressBottomCTAs disablePrimaryBtn={!unit} onUnitInsightsPress={handleViewUnitInsights} />
      <BlockModal
        title={formatMessage({ id: `unit_insights.confirm_address_screen.${shownPart}` })}
        isVisible={openPart !== undefined}
        items={shown.options}
        selected={shown.value}
        onSelect={value => choose(shownPart, value)}
        onClose={() => setOpenPart(undefined)}
      />
    </KeyboardScrollView>
  )
})

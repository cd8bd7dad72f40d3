import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { useNavigation } from '@react-navigation/native'
import { useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { Fragment, useState } from 'react'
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
import { type UnitPart, useUnitSelection } from './useUnitSelection'

/** Form with a dropdown for each part of a unit's address, such as block and floor. Opens the unit's insights. */
export const UnitForm = observer(({ parts }: { parts: readonly UnitPart[] }) => {
  const { unitInsightsData: store } = useStore()
  const { propertyType = '' } = useProjectDetails()
  const { sendEvent } = useSegment()
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { bottom } = useSafeAreaInsets()
  const navigation = useNavigation<ScreenNavigation>()
  const homes = store.projectHomes ?? []
  const { steps, unit, selectPart } = useUnitSelection(parts, homes)
  const [openPart, setOpenPart] = useState<UnitPart>()

  function handleViewUnitInsights() {
    // Ignore a second press, which would clear what the next screen has begun to load.
    if (!unit || !navigation.isFocused()) return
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
      <CardState pieces={['projectHomes']}>
        {homes.length === 0 ? (
          <NoDataFound messageId="unit_insights.confirm_address_screen.no_homes" />
        ) : (
          steps.map(({ part, options, value }) => {
            const title = formatMessage({ id: `unit_insights.confirm_address_screen.${part}` })
            return (
              <Fragment key={part}>
                <DropdownCta
                  testID={`unit-${part}`}
                  title={title}
                  placeholder={formatMessage({ id: `unit_insights.confirm_address_screen.${part}.placeholder` })}
                  selectedValue={value}
                  isDisabled={options.length === 0}
                  onPress={() => setOpenPart(part)}
                />
                <BlockModal
                  title={title}
                  isVisible={openPart === part}
                  items={options}
                  selected={value}
                  onSelect={option => selectPart(part, option)}
                  // The sheet calls `onClose` again after closing. Ignore that call if the next sheet is already open.
                  onClose={() => setOpenPart(open => (open === part ? undefined : open))}
                />
              </Fragment>
            )
          })
        )}
      </CardState>
      <ConfirmAddressBottomCTAs disablePrimaryBtn={!unit} onUnitInsightsPress={handleViewUnitInsights} />
    </KeyboardScrollView>
  )
})

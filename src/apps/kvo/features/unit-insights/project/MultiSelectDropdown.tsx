/*
 * Renders two pills, one for sale or rent and one for the unit type, which share a single list
 * modal. Pressing a pill reports an analytics event and opens the modal with that pill's list, and
 * a choice is written to the store, from which the pills read their values. Changing the intent
 * also replaces the unit types with the default for the new intent. Unit types are single-choice
 * for rentals and multiple-choice for sales.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { ChevronDownSmallFill } from '@vimble/icons/ChevronDownSmallFill'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Category, Event } from '../../../base/analytics/listingEvents'
import { ModalVariant } from '../../../base/constants/transactions'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useSegment } from '../../../base/contexts/useSegment'
import { useStore } from '../../../stores/StoreProvider'
import { IntentType } from '../data/choices'
import { useProjectDetails } from '../data/useProjectDetails'
import { type ListGroup, SaleRentalRadioList } from '../sections/mappings'
import { useListModal } from '../sections/useListModal'
import { ModalType } from '../unit-type/ModalType'
import { getDisplayText } from '../unit-type/selection'
import { getSegmentConfig } from './getSegmentConfig'
import { getDefaultSelection, useDefaultValueInitialization } from './useDefaultValueInitialization'
import { useUnitTypes } from './useUnitTypes'

interface PillProps {
  id: string
  title: string
  value: string
  disabled: boolean
  onPress: () => void
}

/**
 * The label combines title and value, because the visible text shows only the value and a screen
 * reader user wouldn't learn what it belongs to.
 */
function Pill({ id, title, value, disabled, onPress }: PillProps) {
  const { spacing } = useVimble()
  return (
    <Surface.Pressable
      {...injectViewId(id)}
      role="button"
      aria-label={`${title}: ${value}`}
      disabled={disabled}
      borderRadius="full"
      borderWidth={1}
      borderColor="border/active/primary"
      style={[
        styles.pill,
        { gap: spacing('x1'), paddingLeft: spacing('x4'), paddingRight: spacing('x2') },
        disabled && styles.disabled
      ]}
      onPress={onPress}
    >
      <Text typography="label/s" numberOfLines={1} style={styles.value}>
        {value}
      </Text>
      <Icon icon={ChevronDownSmallFill} width={24} height={24} />
    </Surface.Pressable>
  )
}

/** Lets the agent select sale or rent, and the unit type for which prices are shown. */
export const MultiSelectDropdown = observer(() => {
  const { unitInsightsData: store } = useStore()
  const { intentType, selectedBedBathValues, setIntentType, setSelectedBedBathValues } = store
  const { formatMessage } = useLocalize()
  const { sendEvent } = useSegment()
  const { spacing } = useVimble()
  const { projectId } = useProjectDetails()
  // `unitTypesFor` takes the intent as an argument, so the types of the other intent can be looked
  // up before the store has switched to it.
  const { unitTypeData, unitTypesFor, isSalesMetaDataAvailable, isRentalMetaDataAvailable } = useUnitTypes()
  // One state holds both the kind of list and its visibility, so the two pills can't have their
  // lists open at the same time.
  const [modal, setModal] = useState<{ type: ModalType; isVisible: boolean }>({
    type: ModalType.BedBath,
    isVisible: false
  })
  // Without unit types there is nothing to choose from, so the pill is disabled. The default
  // initialization below receives the same flag.
  const isBedBathDropdownDisabled = unitTypeData.length === 0
  const isRent = intentType === IntentType.Rent
  const unitTypeTitle = formatMessage({ id: 'unit_insights.projectDetails.unit_type' })
  const intentTitle = formatMessage({ id: 'unit_insights.block_modal.transaction_type.title' })

  useDefaultValueInitialization({
    intentType,
    unitTypeData,
    selectedBedBathValues,
    setSelectedBedBathValues,
    setIntentType,
    isBedBathDropdownDisabled,
    isSalesMetaDataAvailable,
    isRentalMetaDataAvailable
  })

  // Keeps the type when hiding, so the modal doesn't switch to the other list while it closes.
  const setVisible = (isVisible: boolean) => setModal(({ type }) => ({ type, isVisible }))
  // The event is sent for each opening, whether or not the agent then selects something.
  const open = (type: ModalType) => {
    const { showLabel: label, showActionLabel: action } = getSegmentConfig(type)
    sendEvent(Category.ProjectInsights, Event.ProjectInsights, { label, action, projectId })
    setModal({ type, isVisible: true })
  }
  // Set the unit type in the same action, so that the page sends its requests only once.
  const selectIntent = (intent: IntentType) => {
    // Choosing the current intent again must not go further, because that would replace the
    // agent's unit types with the default.
    if (intent === intentType) return
    runInAction(() => {
      setIntentType(intent)
      setSelectedBedBathValues(getDefaultSelection(intent, unitTypesFor(intent)))
    })
  }
  const selectUnitType = (value: string | string[]) => {
    // The radio list passes one string and the check list an array, and `flat` turns both into an
    // array: "a" becomes ["a"], and ["a", "b"] stays as it is.
    const values = [value].flat()
    // An empty choice is never stored as such but replaced by the default selection for the
    // current intent.
    setSelectedBedBathValues(values.length > 0 ? values : getDefaultSelection(intentType, unitTypeData))
    // After deselecting everything, keep the list open, so that the agent can select another type.
    if (values.length > 0) setVisible(false)
  }

  // The spread swaps title, variant, data and handler together, so they always belong to the same
  // list. For unit types, rentals pass only `selectedValue`, the first stored value, and sales
  // pass only `selectedValues`.
  const { ListModalComponent } = useListModal({
    isVisible: modal.isVisible,
    setVisible,
    ...(modal.type === ModalType.IntentType
      ? {
          title: intentTitle,
          variant: ModalVariant.Radio,
          data: SaleRentalRadioList,
          selectedValue: intentType,
          // The cast isn't checked at run time, so it relies on the radio list offering nothing
          // but `IntentType` values.
          onSelect: value => selectIntent(value as IntentType)
        }
      : {
          title: unitTypeTitle,
          variant: isRent ? ModalVariant.Radio : ModalVariant.Check,
          data: unitTypeData,
          selectedValue: isRent ? (selectedBedBathValues[0] ?? '') : undefined,
          selectedValues: isRent ? undefined : selectedBedBathValues,
          onSelect: selectUnitType
        })
  })

  // The intent pill works only if both sales and rentals are available, because otherwise there is
  // nothing to switch to.
  return (
    <Surface
      borderRadius="full"
      borderWidth={1}
      borderColor="border/active/secondary"
      style={[styles.bar, { gap: spacing('x2'), padding: spacing('x1') }]}
    >
      <Pill
        id="project-intent"
        title={intentTitle}
        value={intentType ?? ''}
        disabled={!(isSalesMetaDataAvailable && isRentalMetaDataAvailable)}
        onPress={() => open(ModalType.IntentType)}
      />
      <Pill
        id="project-unit-type"
        title={unitTypeTitle}
        value={getDisplayText(
          selectedBedBathValues,
          intentType ?? '',
          isRent ? undefined : (unitTypeData as ListGroup[])
        )}
        disabled={isBedBathDropdownDisabled}
        onPress={() => open(ModalType.BedBath)}
      />
      <ListModalComponent />
    </Surface>
  )
})

/**
 * Both the pill and its text may shrink, so a long selection is cut to one line instead of pushing
 * the chevron out of the bar.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  pill: { minHeight: 44, flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  value: { flexShrink: 1 },
  disabled: { opacity: 0.5 }
})

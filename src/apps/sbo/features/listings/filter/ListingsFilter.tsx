import { useNavigation, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import type { EventSearch } from '../../../base/analytics/EventFields'
import { referenceData } from '../../../base/codes/referenceData'
import { UserHelper } from '../../../base/formats/UserHelper'
import { DeepLinkHandler } from '../../../base/links/DeepLinkHandler'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { ActionButtonsFooter } from '../../../kit/ActionButtonsFooter'
import { DropDown } from '../../../kit/form/DropDown'
import { SearchSelector } from '../../../kit/form/SearchSelector'
import { SegmentedControl } from '../../../kit/form/SegmentedControl'
import { Header } from '../../../kit/header/Header'
import { KeyboardAwareScrollView } from '../../../kit/KeyboardAwareScrollView'
import { RootView } from '../../../kit/RootView'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { useStudio } from '../../../stores/studio/useStudio'
import { useUser } from '../../../stores/user/useUser'
import {
  type FilterOption,
  getLCv3PropertyTypeValues,
  propertyTypeValues,
  unitTypesWithAny,
  withAny
} from './filterOptions'
import {
  ANY,
  AUCTION,
  applyChange,
  type FilterState,
  type ListingsFilterValues,
  stateOf,
  valuesOf
} from './filterValues'
import { PriceField } from './PriceField'

const { event, eventCategory, eventAction, eventLabel, eventSource } = AnalyticsString
const { agent, organisation: organisationScreen } = referenceData.selectorScreenCode

export interface FilterParams {
  filterParams?: ListingsFilterValues | null
  onSubmitFilter: (values: ListingsFilterValues) => void
}

const logFilter = (label: string, search?: EventSearch) =>
  Analytics.logEvent(event.filter, {
    eventCategory: eventCategory.searchListing,
    eventAction: eventAction.filter,
    eventLabel: label,
    eventSource: eventSource.myListings,
    search
  })

const isOn = [undefined, true, false]
const roles = [undefined, 'primary', 'secondary'] as const

export function ListingsFilter() {
  const navigation = useNavigation<ScreenNavigation>()
  const { filterParams, onSubmitFilter } = useRoute<ScreenRoute<'Filter'>>().params
  // The agent's organisation decides which agents and organisations can be selected.
  const { user } = useUser()
  const [state, setState] = useState(() => stateOf(filterParams))
  const change = (next: Partial<FilterState>) => setState(current => applyChange(current, next))
  const { appData } = useStudio()
  const isListingCreationV3 = useFeatureToggle().featureFlag?.listingCreationV3 === true

  const { propertyCategoryTypeCode, propertyTypeCode, organisation, lister } = state
  const channels = [...withAny(appData?.channels), { code: AUCTION, description: translate('filter_auction') }]
  const propertyTypes = !appData
    ? withAny()
    : isListingCreationV3
      ? getLCv3PropertyTypeValues(appData, propertyCategoryTypeCode)
      : propertyTypeValues(appData.propertyTypes, propertyCategoryTypeCode)
  const unitTypes = unitTypesWithAny(appData?.unitTypes ?? [], propertyTypeCode, propertyCategoryTypeCode)

  const dropDown = (
    name: 'channelCode' | 'propertyCategoryTypeCode' | 'propertyTypeCode' | 'unitTypeCode' | 'listingProductCode',
    label: string,
    values: readonly FilterOption[],
    eventName: string,
    searchOf?: (code: number) => EventSearch
  ) => (
    <DropDown
      label={label}
      values={values}
      idIsCode
      selectedValue={state[name]}
      onSelectItem={code => {
        change({ [name]: Number(code) })
        logFilter(eventName, searchOf?.(Number(code)))
      }}
      onOpen={() => logFilter(eventName)}
    />
  )
  const price = (name: 'fromPrice' | 'toPrice', label: string) => (
    <PriceField
      label={label}
      value={state[name]}
      onChange={text => {
        change({ [name]: text })
        logFilter(eventLabel.onPriceRangeChange, {
          [name === 'fromPrice' ? 'searchFiltersFromPrice' : 'searchFiltersToPrice']: text
        })
      }}
    />
  )
  const submit = () => {
    if (!navigation.isFocused()) return
    onSubmitFilter(valuesOf(state))
    logFilter(eventLabel.filter)
    navigation.goBack()
  }

  return (
    <RootView enforcedBottomInset>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header navigation={navigation} headerLeftIcon="close_1" title={translate('filters')} />
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <View style={styles.column}>
          {dropDown('channelCode', translate('filter_channel'), channels, eventLabel.listingType)}
          {dropDown(
            'propertyCategoryTypeCode',
            translate('filter_category'),
            withAny(appData?.propertyCategoryTypes),
            eventLabel.category
          )}
          {dropDown(
            'propertyTypeCode',
            translate('filter_property_type'),
            propertyTypes,
            eventLabel.onPropertyTypeSelected
          )}
          {dropDown(
            'unitTypeCode',
            translate('filter_unit_type'),
            unitTypes,
            eventLabel.onUnitTypeTypeSelected,
            code => ({
              searchFiltersUnitType: code
            })
          )}
          <View style={styles.prices}>
            {price('fromPrice', translate('filter_from_price'))}
            {price('toPrice', translate('filter_to_price'))}
          </View>
          {dropDown(
            'listingProductCode',
            translate('filter_tier'),
            withAny(appData?.listingProducts),
            eventLabel.onListingUpgradeSelected
          )}
          <SegmentedControl
            label={translate('filter_auto_upgrade')}
            values={[translate('any'), translate('yes'), translate('no')]}
            selectedIndex={state.autoUpgradeCode === ANY ? 0 : state.autoUpgradeCode}
            onPress={index => {
              change({ autoUpgradeCode: index || ANY })
              AnalyticsTracks.filterSelectedAutoUpgradeTrack()
            }}
          />
          <SegmentedControl
            label={translate('filter_quality')}
            values={[translate('any'), translate('yes'), translate('no')]}
            selectedIndex={isOn.indexOf(state.quality)}
            onPress={index => change({ quality: isOn[index] })}
          />
          <SearchSelector
            label={translate('filter_organisation')}
            displayText={UserHelper.getName(organisation?.name) ?? translate('all')}
            onPressSelector={() =>
              navigation.navigate('SelectorScreen', {
                params: {
                  typeCode: organisationScreen,
                  placeholder: translate('filter_organisation'),
                  selectedId: organisation?.id ?? null,
                  user,
                  onSelectItem: selected =>
                    change({ organisation: selected?.id ? { id: selected.id, name: selected.name } : undefined })
                }
              })
            }
          />
          <SearchSelector
            label={translate('filter_agent')}
            displayText={UserHelper.getName(lister?.fullName) ?? translate('all')}
            onPressSelector={() =>
              navigation.navigate('SelectorScreen', {
                params: {
                  typeCode: agent,
                  type: 'filter',
                  placeholder: translate('filter_agent'),
                  selectedId: lister?.id ?? null,
                  user,
                  // Also offer the signed-in agent, to filter by their own listings.
                  isPrimaryAgent: true,
                  selectedNoneAgent: true,
                  onSelectItem: selected =>
                    change({ lister: selected?.id ? { id: selected.id, fullName: selected.fullName } : undefined })
                }
              })
            }
          />
          <SegmentedControl
            label={translate('filter_role')}
            values={[translate('any'), translate('filter_role_primary'), translate('filter_role_secondary')]}
            selectedIndex={roles.indexOf(state.listingListerType)}
            onPress={index => change({ listingListerType: roles[index] })}
          />
        </View>
      </KeyboardAwareScrollView>
      <ActionButtonsFooter
        firstButtonRemove
        secondButtonTitle={translate('filter_apply')}
        secondButtonOnPress={submit}
      />
    </RootView>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  column: { gap: 20, padding: 16 },
  prices: { flexDirection: 'row', gap: 12 }
})

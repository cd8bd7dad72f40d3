import { replaceQuotes } from '@core/texts/replaceQuotes'
import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { Chart5StatisticsGraph3Outline } from '@vimble/icons/Chart5StatisticsGraph3Outline'
import { ChecklistBoxCheckListSearchOutline } from '@vimble/icons/ChecklistBoxCheckListSearchOutline'
import { LaunchRocketOutline } from '@vimble/icons/LaunchRocketOutline'
import { LongList } from '@vimble/list/LongList'
import { Divider, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { InsightType } from '../../../base/constants/insightType'
import {
  UNIT_INSIGHTS_CONFIRM_ADDRESS,
  UNIT_INSIGHTS_MISSING_ADDRESS,
  UNIT_INSIGHTS_PROJECT_DETAILS
} from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useSegment } from '../../../base/contexts/useSegment'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { SearchInput } from '../../../kit/input/SearchInput'
import { Loader } from '../../../kit/Loader'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { NoResults } from '../../../kit/message/NoResults'
import { Touchable } from '../../../kit/press/Touchable'
import { useStore } from '../../../stores/StoreProvider'
import { getSegmentParams } from './getSegmentParams'
import { SearchLocationItem } from './SearchLocationItem'
import { ServiceOverview } from './ServiceOverview'
import { useSuggestions } from './useSuggestions'

const overview = [
  ['transactions', ChecklistBoxCheckListSearchOutline],
  ['valuation', Chart5StatisticsGraph3Outline],
  ['summary', LaunchRocketOutline]
] as const

/** Screen for finding a project or building, to see its insights. */
export const UnitInsightMainScreen = observer(() => {
  const { unitInsightsData: store } = useStore()
  const { sendEvent } = useSegment()
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { bottom } = useSafeAreaInsets()
  const { text, changeText, found, isLoading, hasFailed, loadMore, isLatest } = useSuggestions()
  const isProject = store.insightType === InsightType.Project

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once when the screen opens
  useEffect(() => {
    const { showCategory, showEvent, showLabel } = getSegmentParams(isProject)
    sendEvent(showCategory, showEvent, {}, showLabel)
    store.setProjectDetailsError(false)
  }, [])

  const search = (typed: string) => {
    store.setProjectDetailsError(false)
    changeText(replaceQuotes(typed))
  }
  const openProject = () => {
    if (navigation.isFocused())
      navigation.navigate(isProject ? UNIT_INSIGHTS_PROJECT_DETAILS : UNIT_INSIGHTS_CONFIRM_ADDRESS)
  }

  const failure = (
    <LoadFailure
      testID="unit-insights-search-failure"
      text="unit_insights.search.failure"
      onRetry={() => store.tryAgain()}
    />
  )
  const missingAddress = (
    <Touchable
      id="unit-insights-missing-address"
      role="link"
      style={styles.missingAddress}
      onPress={() => navigation.navigate(UNIT_INSIGHTS_MISSING_ADDRESS)}
    >
      <Text typography="label/s" style={styles.link}>
        {formatMessage({ id: 'unit_insights.search.missing_address' })}
      </Text>
    </Touchable>
  )

  return (
    <Surface {...injectViewId('unit-insights-search')} backgroundColor="fill/neutral/secondary" style={styles.page}>
      <View style={{ padding: spacing('x4') }}>
        <SearchInput
          id="unit-insights-search-input"
          placeholder={formatMessage({ id: 'unit_insights.search.placeholder' })}
          value={text}
          onChangeText={search}
        />
      </View>
      <Divider />
      {store.projectDetailsError &&
        (store.stateOf('projectDetails') === 'loading' ? (
          <Loader style={styles.more} />
        ) : (
          <LoadFailure
            testID="unit-insights-project-failure"
            text="unit_insights.search.project_failure"
            onRetry={() => store.tryAgain()}
          />
        ))}
      {!text.trim() ? (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ padding: spacing('x4'), paddingBottom: bottom + spacing('x4'), gap: spacing('x6') }}
        >
          {overview.map(([name, icon]) => (
            <ServiceOverview
              key={name}
              icon={icon}
              title={formatMessage({ id: `unit_insights.search.overview.${name}.title` })}
              description={formatMessage({ id: `unit_insights.search.overview.${name}.description` })}
            />
          ))}
        </ScrollView>
      ) : found?.length ? (
        <LongList
          {...injectViewId('unit-insights-suggestions')}
          data={found}
          extraData={text}
          keyExtractor={({ objectId }, index) => `${objectId}-${index}`}
          renderItem={({ item }) => (
            <View {...injectViewId('unit-insights-suggestion')}>
              <SearchLocationItem
                searchText={text}
                item={item}
                showApplyButton={false}
                isCurrent={isLatest}
                onProjectStored={openProject}
              />
            </View>
          )}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: bottom }}
          onEndReachedThreshold={0.5}
          onEndReached={loadMore}
          ListFooterComponent={hasFailed ? failure : isLoading ? <Loader style={styles.more} /> : missingAddress}
        />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.empty}>
          {hasFailed ? (
            failure
          ) : found ? (
            <>
              <View>
                <NoResults />
              </View>
              {missingAddress}
            </>
          ) : (
            <Loader id="unit-insights-search-loading" />
          )}
        </ScrollView>
      )}
    </Surface>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  more: { paddingVertical: 16 },
  empty: { flexGrow: 1, justifyContent: 'center' },
  missingAddress: { minHeight: 44, padding: 16, alignItems: 'center', justifyContent: 'center' },
  link: { textDecorationLine: 'underline', textAlign: 'center' }
})

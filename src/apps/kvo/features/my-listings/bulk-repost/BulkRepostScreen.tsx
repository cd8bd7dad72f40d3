import { FooterPressGuard } from '@core/navigation/FooterPressGuard'
import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { LongList } from '@vimble/list/LongList'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { isoDateStringToHumanReadableDate } from '../../../base/dates/formats'
import { creditsText } from '../../../base/formats/creditsText'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { Button } from '../../../kit/button/Button'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { NewServerErrorView } from '../../../kit/message/NewServerErrorView'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { canBeReposted } from '../actions/canBeReposted'
import { ListCardHeader } from '../card/ListCardHeader'
import { ListPlaceholder } from '../list/ListPlaceholder'
import { isListingSelected } from '../selection/selection'
import { useSelectionToggle } from '../selection/useSelectionToggle'
import { NotEnoughCredits } from './NotEnoughCredits'
import { useBulkRepost } from './useBulkRepost'

interface CandidateProps {
  listing: Listing
  /** Whether the listing is being reposted. Undefined while the agent can still select listings. */
  isReposting: boolean | undefined
}

const Candidate = observer(({ listing, isReposting }: CandidateProps) => {
  const { listings } = useStore()
  const { bulkActionResultStyle: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const toggleListingSelection = useSelectionToggle()
  const { MultiselectCheckbox, SquareBlank } = IconDorvelle.icons
  const isTooSoon = isReposting === undefined && !canBeReposted(listing)
  const isSelected = isReposting ?? (!isTooSoon && isListingSelected(listings, listing.id, 0))
  const title = getListingTitle(listing, locale)
  const next = isoDateStringToHumanReadableDate(listing.repostStatus?.next, locale)
  return (
    <Touchable
      id={`bulk-repost-${listing.id}`}
      role="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={title}
      disabled={isReposting !== undefined || isTooSoon}
      style={styles.candidate}
      onPress={() => toggleListingSelection(listing.id, 0, listings.selected.type)}
    >
      <IconDorvelle
        name={isSelected ? MultiselectCheckbox : SquareBlank}
        style={[styles.box, isSelected && styles.tickedBox]}
      />
      <View style={styles.facts}>
        <ListCardHeader
          item={listing}
          title={title}
          showPerformance={false}
          showMoreIcon={false}
          isDisabled={!isSelected}
        />
        {isTooSoon && (
          <Text type={Text.types.Caption} style={styles.reason}>
            {next
              ? formatMessage({ id: 'bulk_action.resting' }, { date: next })
              : formatMessage({ id: 'listings.repost_not_allowed_yet' })}
          </Text>
        )}
      </View>
    </Touchable>
  )
})

/** Shows the price of reposting the selected listings, and starts the repost. */
export const BulkRepostScreen = observer(() => {
  const { balanceCredit } = useStore()
  const { bulkActionResultStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  const { candidates, selectedListings, estimate, isRunning, ...flow } = useBulkRepost()
  const balance = balanceCredit.data
  const amount = selectedListings.length
  const repostingIds = isRunning ? new Set(selectedListings.map(({ id }) => id)) : undefined
  const lacksCredits = estimate !== undefined && balance !== undefined && balance < estimate.adcredit

  if (!candidates) {
    return flow.hasFailed ? <NewServerErrorView onPressTryAgain={flow.fetchCandidates} /> : <ListPlaceholder />
  }
  const renderFact = (title: string, value?: number) => (
    <View style={styles.fact}>
      <Text type={Text.types.BodyRegular2} style={styles.factName}>
        {title}
      </Text>
      <Text type={Text.types.BodyBold2} style={styles.factValue}>
        {value === undefined ? '–' : creditsText(value, formatMessage)}
      </Text>
    </View>
  )
  return (
    <View style={styles.container}>
      <View style={styles.scroll}>
        <LongList
          data={candidates}
          extraData={isRunning}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <Candidate listing={item} isReposting={repostingIds?.has(item.id)} />}
          contentContainerStyle={styles.candidates}
        />
      </View>
      <View onLayout={measureFooter} style={[styles.footer, { paddingBottom: 16 + bottom, rowGap: 8 }]}>
        {lacksCredits && <NotEnoughCredits requiredCredits={estimate.adcredit} />}
        {renderFact(formatMessage({ id: 'bulk_action.cost' }), estimate?.adcredit)}
        {renderFact(formatMessage({ id: 'bulk_action.balance' }), balance)}
        {flow.hasNoPrice ? (
          <>
            <Text role="alert" type={Text.types.BodyRegular2} style={styles.description}>
              {formatMessage({ id: 'bulk_action.no_price' })}
            </Text>
            <Button
              id="bulk-repost-retry"
              type={Button.types.Bordered}
              size={Button.sizes.Large}
              title={{ name: formatMessage({ id: 'common.refresh' }) }}
              onPress={() => void flow.fetchEstimate()}
            />
          </>
        ) : (
          <Button
            id="bulk-repost-cta"
            size={Button.sizes.Large}
            title={{ name: formatMessage({ id: localeSingularOrMultiple('bulk_action.repost', amount) }, { amount }) }}
            disabled={amount === 0 || !estimate}
            isPrimary
            isLoading={isRunning || (amount > 0 && !estimate)}
            withThrottle
            onPress={flow.repost}
          />
        )}
        {/* After a change of price, the button ignores presses for a moment. */}
        <FooterPressGuard resetKey={estimate?.adcredit} />
      </View>
    </View>
  )
})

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
  isTaken: boolean | undefined
}

const Candidate = observer(({ listing, isTaken }: CandidateProps) => {
  const { listings } = useStore()
  const { bulkActionResultStyle: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const toggleListingSelection = useSelectionToggle()
  const { MultiselectCheckbox, SquareBlank } = IconDorvelle.icons
  const isResting = isTaken === undefined && !canBeReposted(listing)
  const isChosen = isTaken ?? (!isResting && isListingSelected(listings, listing.id, 0))
  const title = getListingTitle(listing, locale)
  const next = isoDateStringToHumanReadableDate(listing.repostStatus?.next, locale)
  return (
    <Touchable
      id={`bulk-repost-${listing.id}`}
      role="checkbox"
      aria-checked={isChosen}
      accessibilityLabel={title}
      disabled={isTaken !== undefined || isResting}
      style={styles.candidate}
      onPress={() => toggleListingSelection(listing.id, 0, listings.selected.type)}
    >
      <IconDorvelle
        name={isChosen ? MultiselectCheckbox : SquareBlank}
        style={[styles.box, isChosen && styles.tickedBox]}
      />
      <View style={styles.facts}>
        <ListCardHeader
          item={listing}
          title={title}
          showPerformance={false}
          showMoreIcon={false}
          isDisabled={!isChosen}
        />
        {isResting && (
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
  const { bulkActionResultStyle: look } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  const { candidates, chosen, estimate, isRunning, ...flow } = useBulkRepost()
  const balance = balanceCredit.data
  const amount = chosen.length
  const taken = isRunning ? new Set(chosen.map(({ id }) => id)) : undefined
  const isShort = estimate !== undefined && balance !== undefined && balance < estimate.adcredit

  if (!candidates) {
    return flow.hasFailed ? <NewServerErrorView onPressTryAgain={flow.fetchCandidates} /> : <ListPlaceholder />
  }
  const fact = (title: string, value?: number) => (
    <View style={look.fact}>
      <Text type={Text.types.BodyRegular2} style={look.factName}>
        {title}
      </Text>
      <Text type={Text.types.BodyBold2} style={look.factValue}>
        {value === undefined ? '–' : creditsText(value, formatMessage)}
      </Text>
    </View>
  )
  return (
    <View style={look.container}>
      <View style={look.scroll}>
        <LongList
          data={candidates}
          extraData={isRunning}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <Candidate listing={item} isTaken={taken?.has(item.id)} />}
          contentContainerStyle={look.candidates}
        />
      </View>
      <View onLayout={measureFooter} style={[look.footer, { paddingBottom: 16 + bottom, rowGap: 8 }]}>
        {isShort && <NotEnoughCredits requiredCredits={estimate.adcredit} />}
        {fact(formatMessage({ id: 'bulk_action.cost' }), estimate?.adcredit)}
        {fact(formatMessage({ id: 'bulk_action.balance' }), balance)}
        {flow.hasNoPrice ? (
          <>
            <Text role="alert" type={Text.types.BodyRegular2} style={look.description}>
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
        <FooterPressGuard of={estimate?.adcredit} />
      </View>
    </View>
  )
})

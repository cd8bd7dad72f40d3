import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { Footer as FooterRow } from '@feature/listing-creation/flow/frame/Footer'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { AdCreditFill } from '@vimble/icons/AdCreditFill'
import { Text } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Module } from '../../../base/constants/listingModules'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { creditsText } from '../../../base/formats/creditsText'
import { validateAndProceed } from '../frame/moduleNavigation'
import { hasUploads } from '../gallery/uploads/hasUploads'
import { EventsActions } from '../store/actions'
import { useLcv3Selector, useLcv3Store } from '../store/useLcv3Store'
import { getFinalAction } from './finalAction'
import { reloadPrices } from './reloadPrices'
import { useFinalActions } from './useFinalActions'

/** Buttons for moving between the steps, saving and posting. */
export function Footer() {
  const store = useLcv3Store()
  const { formatMessage } = useLocalize()
  const measure = useFooterLayout(useSafeAreaInsets().bottom)
  const { isHeld, postListing, updateListingAndExit } = useFinalActions()
  const [isPosted, setPosted] = useState(false)
  const { actionType, finalCharge } = useLcv3Selector(getFinalAction)
  const { index, isPreview, isSuspended, hasPrices, hasFailed, isUploading, canSave } = useLcv3Selector(
    ({ app, listing, gallery }) => ({
      index: app.activeModuleIndex,
      isPreview: app.modules[app.activeModuleIndex]?.name === Module.Preview,
      isSuspended: listing.data.statusCode === ListingStatus.Suspended,
      hasPrices: Boolean(listing.listingPrices),
      hasFailed: listing.notFound,
      // During uploads, the agent can't post, or save and leave, because leaving would cancel the uploads.
      isUploading: hasUploads(gallery),
      canSave: listing.data.id !== null || listing.changes > listing.savedChanges
    })
  )
  useEffect(
    () =>
      store.eventsDispatch({
        type: EventsActions.UpdateEventProperty,
        payload: { key: 'finalCharge', value: finalCharge ?? 0 }
      }),
    [store, finalCharge]
  )

  const move = (by: 1 | -1) => () => void validateAndProceed(store, { moduleIndex: store.app.activeModuleIndex + by })
  const post = async () => setPosted(await postListing())
  const isPriceShown = isPreview && !isSuspended
  const hasNoPrice = isPriceShown && finalCharge === undefined && (hasPrices || hasFailed)

  return (
    <FooterRow of={`${index} ${hasNoPrice} ${finalCharge}`} style={styles.footer} onLayout={measure}>
      {(canSave || isPriceShown) && !isPosted && (
        <View style={styles.line}>
          {isUploading ? (
            <Text typography="body/s">{formatMessage({ id: 'posting.uploading' })}</Text>
          ) : (
            canSave && (
              <Button small type="light" disabled={isHeld} onPress={() => void updateListingAndExit()}>
                <Button.Text>{formatMessage({ id: 'posting.save_and_leave' })}</Button.Text>
              </Button>
            )
          )}
          {hasNoPrice && (
            <Text typography="body/s" color="text/error/primary" role="alert">
              {formatMessage({ id: 'posting.prices_failed' })}
            </Text>
          )}
          {isPriceShown && finalCharge !== undefined && (
            <View style={styles.credits}>
              <AdCreditFill width={16} height={16} fill="#9A24FB" />
              <Text typography="label/m">{creditsText(finalCharge, formatMessage)}</Text>
            </View>
          )}
        </View>
      )}
      {index > 0 && !isPosted && (
        <FooterRow.SecondaryAction onPress={move(-1)}>
          <Button.Text>{formatMessage({ id: 'common.back' })}</Button.Text>
        </FooterRow.SecondaryAction>
      )}
      {!isPreview && (
        <FooterRow.PrimaryAction onPress={move(1)}>
          <Button.Text>{formatMessage({ id: 'common.next' })}</Button.Text>
        </FooterRow.PrimaryAction>
      )}
      {hasNoPrice && (
        <FooterRow.PrimaryAction onPress={() => void reloadPrices(store)}>
          <Button.Text>{formatMessage({ id: 'posting.try_again' })}</Button.Text>
        </FooterRow.PrimaryAction>
      )}
      {isPriceShown && !hasNoPrice && (
        <FooterRow.PrimaryAction
          disabled={isPosted || isUploading}
          loading={!isPosted && finalCharge === undefined}
          onPress={() => void post()}
        >
          <Button.Text>{formatMessage({ id: `module.preview.actions.${actionType}` })}</Button.Text>
        </FooterRow.PrimaryAction>
      )}
    </FooterRow>
  )
}

const styles = StyleSheet.create({
  footer: { flexWrap: 'wrap' },
  line: {
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16
  },
  credits: { flexDirection: 'row', alignItems: 'center', gap: 4 }
})

import { injectViewId } from '@platform/react/injectViewId'
import { useNumberEntry } from '@vimble/number-entry/useNumberEntry'
import { Text } from '@vimble/packages/kelvaro'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { getCountryCurrency } from '../../../base/constants/countries'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberSeparatorFormatter } from '../../../base/formats/numbers'
import { textIdOr } from '../../../base/localization/messages'
import { ConfirmationModal } from '../../../kit/modal/ConfirmationModal'
import { useStore } from '../../../stores/StoreProvider'
import { useShownListing } from '../useShownListing'
import { proposedPrice } from './proposedPrice'
import { priceText } from './usePriceInsightsInfo'

/** Maximum number of digits in a price, because longer numbers would lose precision. */
const maxDigits = 12

/** Form for the new price. Opens again with an error if the service rejects the price. */
export const AdjustPriceModal = observer(() => {
  const { listingPerformanceInsightsService: service } = useStore()
  const { formatMessage } = useLocalize()
  const { minValueError } = service.status
  const { showAdjustPriceModal } = service.data
  const current = useShownListing()?.price?.value
  const price = proposedPrice(service)

  // Ignore the `onClosePress` that follows a submission, because it could clear a new error.
  const isSubmitted = useRef(false)
  useEffect(() => {
    if (showAdjustPriceModal) isSubmitted.current = false
  }, [showAdjustPriceModal])

  const close = () => {
    service.setShowAdjustPriceModal(false)
    service.setStatus({ minValueError: undefined })
  }
  const errorText =
    minValueError &&
    (/^\d+$/.test(minValueError)
      ? formatMessage({ id: 'adjust_price_modal.minimum' }, { price: priceText(minValueError) })
      : formatMessage({ id: textIdOr(minValueError, 'adjust_price_modal.error') }))
  const entry = useNumberEntry({
    typed: service.newSellingPrice.replaceAll(',', ''),
    onEnter: digits => service.setNewSellingPrice(numberSeparatorFormatter(digits)),
    maxLength: maxDigits,
    clamp: digits => digits.replace(/^0+/, '')
  })
  const label = formatMessage({ id: 'adjust_price_modal.label' }, { currency: getCountryCurrency() })
  return (
    <ConfirmationModal
      id="adjust-price"
      title={formatMessage({ id: 'adjust_price_modal.title' })}
      isVisible={showAdjustPriceModal}
      onClosePress={() => isSubmitted.current || close()}
      primaryLabel={formatMessage({ id: 'adjust_price_modal.continue' })}
      isPrimaryDisabled={!price || price === current}
      onPressPrimary={() => {
        isSubmitted.current = true
        close()
        service.setShowConfirmAdjustPriceModal(true)
      }}
    >
      <TextField error={Boolean(errorText)}>
        <TextField.TitleLayout.Title>{label}</TextField.TitleLayout.Title>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            {...injectViewId('adjust-price-input')}
            aria-label={label}
            {...entry}
            isFiltered
          />
        </TextField.InputLayout>
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText {...injectViewId('adjust-price-fault')}>
            {errorText}
          </TextField.HelperLayout.HelpText>
        </TextField.HelperLayout>
      </TextField>
      {current ? (
        <Text typography="caption/xs" color="text/active/secondary" style={{ marginTop: 4 }}>
          {formatMessage({ id: 'adjust_price_modal.current' }, { price: priceText(current) })}
        </Text>
      ) : null}
    </ConfirmationModal>
  )
})

import { FooterPressGuard } from '@core/navigation/FooterPressGuard'
import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../base/contexts/useLocalize'
import { isoDateStringToHumanReadableDate } from '../../base/dates/formats'
import { creditsText } from '../../base/formats/creditsText'
import { Button } from '../../kit/button/Button'
import { SwitchToggle } from '../../kit/choice/SwitchToggle'
import { LoadFailure } from '../../kit/message/LoadFailure'
import { VimbleNotificationAlert } from '../../kit/notification-alert/VimbleNotificationAlert'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'
import { getEndsEarlyText } from '../../stores/ad-products/endsEarlyText'
import { getIsLastSpotlight } from '../../stores/ad-products/spotlight'
import { useStore } from '../../stores/StoreProvider'
import { detailRows } from './detailRows'
import { getProductKeyForTranslations } from './getProductKeyForTranslations'
import type { Price } from './usePrice'
import { useValidProduct, type ValidProductOptions } from './useValidProduct'

interface ValidProductProps extends Omit<ValidProductOptions, 'charge' | 'renewalCharge' | 'onActivated'> {
  name: string
  price: Price
  /** Shown above the product's details. `children` are shown below them. */
  header: ReactNode
  children: ReactNode
}

/** The details of an ad product, its weekly renewal, and the button that books it. */
export const ValidProduct = observer(({ name, price, header, children, ...options }: ValidProductProps) => {
  const { adProductDetails, features } = useStore()
  const { adProduct: styles } = useTheme()
  const localize = useLocalize()
  const { formatMessage, locale } = localize
  const { bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  const scroll = useRef<ScrollView>(null)
  const { charge, renewalCharge } = price
  const { product, isBusy, isConfirmed, isRenewalCancelled, activateAdProduct, handleSetOnAuto } = useValidProduct({
    ...options,
    charge,
    renewalCharge,
    onActivated: () => scroll.current?.scrollTo({ y: 0 })
  })

  const { isActive, isAuto, endDate } = product
  const texts = `ad_product.${getProductKeyForTranslations(product)}` as const
  const rows = detailRows(localize, price)
  const time = isoDateStringToHumanReadableDate(endDate, locale, undefined, formatMessage({ id: 'hours' }))
  const priceOf = (credits: number | undefined) => (credits === undefined ? '' : creditsText(credits, formatMessage))
  const cost = priceOf(charge)
  const endsEarly = isActive ? '' : getEndsEarlyText(options.listing, formatMessage, locale)
  const renewalCost = priceOf(renewalCharge)

  const renderOutcome = () => {
    if (isRenewalCancelled && !isAuto) {
      return (
        <VimbleNotificationAlert
          type="success"
          title={formatMessage({ id: `${texts}.renewal_cancelled` })}
          caption={formatMessage({ id: 'ad_product.renewal_cancelled_detail' })}
          style={styles.notice}
        />
      )
    }
    if (!isConfirmed) return null
    return (
      <VimbleNotificationAlert
        type="success"
        title={formatMessage({ id: `${texts}.confirmed` })}
        caption={formatMessage({ id: isAuto ? 'ad_product.confirmed_auto' : 'ad_product.confirmed_once' })}
        style={styles.notice}
      />
    )
  }

  const renderDetails = () =>
    isActive
      ? [
          isAuto && rows.getRenewalPlan(product),
          rows.getActiveDuration(product),
          rows.getCreditHistory(product),
          rows.getListingExpiry(options.listing, 'DD MMM YYYY')
        ]
      : [
          isAuto ? rows.getRenewalPlan(product) : rows.getDefaultDurationOfAdProduct(product),
          !isAuto && rows.getInactiveAdproductEndDate(product),
          rows.getListingExpiry(options.listing, 'DD MMM YYYY'),
          rows.getCreditsRequiredForInactiveProduct()
        ]

  return (
    <>
      <ScrollView ref={scroll} contentContainerStyle={styles.content}>
        {renderOutcome()}
        {header}
        <View {...injectViewId('ad-product-details')} style={styles.section}>
          <Text role="heading" type={Text.types.SubHeading} style={styles.heading}>
            {name}
          </Text>
          {isActive && time ? (
            <Text id="ad-product-end" type={Text.types.BodyRegular2} style={styles.hint}>
              {formatMessage({ id: isAuto ? 'ad_product.renews_on' : 'ad_product.runs_until' }, { time })}
            </Text>
          ) : null}
          {renderDetails()}
          {endsEarly ? (
            <Text id="ad-product-ends-early" type={Text.types.BodyRegular2} style={styles.hint}>
              {endsEarly}
            </Text>
          ) : null}
          {(isAuto || (renewalCharge !== undefined && !getIsLastSpotlight(features.data, product))) && (
            <View style={styles.renewal}>
              <View style={styles.renewalTexts}>
                <Text type={Text.types.BodyBold2}>{formatMessage({ id: 'ad_product.renew_weekly' })}</Text>
                {renewalCost ? (
                  <Text type={Text.types.BodyRegular3} style={styles.hint}>
                    {formatMessage({ id: 'ad_product.renew_weekly_price' }, { price: renewalCost })}
                  </Text>
                ) : null}
              </View>
              <SwitchToggle
                id="ad-product-auto-renewal"
                accessibilityLabel={formatMessage({ id: 'ad_product.renew_weekly' })}
                isOn={isAuto}
                showIndicator={isActive && (isBusy || adProductDetails.isLoadingSwitchButton)}
                disabled={isBusy}
                onChangeValue={() => void handleSetOnAuto()}
              />
            </View>
          )}
        </View>
        {children}
        <SnackbarSpacer />
      </ScrollView>
      {!isActive && (
        <View onLayout={measureFooter} style={[styles.footer, { paddingBottom: 16 + bottom }]}>
          {charge === undefined && !price.isLoading ? (
            <LoadFailure testID="ad-product-price" text="payment.price_unknown" onRetry={price.reload} />
          ) : (
            <Button
              id="ad-product-book"
              size={Button.sizes.Large}
              title={{ name: cost && formatMessage({ id: 'ad_product.book' }, { price: cost }) }}
              isLoading={isBusy || price.isLoading}
              withThrottle
              onPress={() => void activateAdProduct()}
            />
          )}
          <FooterPressGuard resetKey={charge} />
        </View>
      )}
    </>
  )
})

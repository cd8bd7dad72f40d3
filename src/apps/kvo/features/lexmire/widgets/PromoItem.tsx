/*
 * Draws one page of the promo carousel: a card with a picture, a title, a description and a button
 * that opens the promo's link outside the app. Texts arrive as ids and are translated here.
 */
import { openExternally } from '@platform/links/outsideLinks'
import { injectViewId } from '@platform/react/injectViewId'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useThrottle } from '../../../kit/press/useThrottle'
import type { PromoModule } from './promoModules'

/** Space below the card's button for the dots of the carousel, which overlap the card. */
const dotsHeight = 40

export function PromoItem({ promo }: { promo: PromoModule }) {
  // The page has to be exactly as wide as the window, because Promo divides the scroll offset by
  // that width to find the current page. The space between cards is therefore padding inside the
  // page; a margin would add to its width and shift the later pages.
  const { width } = useWindowDimensions()
  const { spacing, borderRadius } = useVimble()
  const { formatMessage } = useLocalize()
  // Every card has a throttle of its own, against repeated presses of its button.
  const throttle = useThrottle()
  return (
    <View style={{ width, paddingHorizontal: spacing('x4') }}>
      <Surface
        {...injectViewId('lexmire-promo-item')}
        borderRadius="medium"
        backgroundColor="fill/neutral/primary"
        style={[styles.card, { padding: spacing('x4'), paddingBottom: dotsHeight, gap: spacing('x2') }]}
      >
        <Image
          aria-hidden
          source={promo.thumbnailUrl}
          style={[styles.picture, { borderRadius: borderRadius('small') }]}
        />
        <Text typography="label/m">{formatMessage({ id: promo.title })}</Text>
        <Text typography="body/xs" style={styles.description}>
          {formatMessage({ id: promo.description })}
        </Text>
        <Button
          {...injectViewId(`lexmire-promo-link-${promo.id}`)}
          type="secondary"
          small
          style={styles.button}
          onPress={() => throttle(() => void openExternally(promo.link))}
        >
          <Button.Text>{formatMessage({ id: promo.linkText })}</Button.Text>
        </Button>
      </Surface>
    </View>
  )
}

/**
 * The description takes up the spare height, which moves the button to the bottom of the card
 * however short the text is.
 */
const styles = StyleSheet.create({
  card: { flex: 1 },
  picture: { width: '100%', height: 140 },
  description: { flexGrow: 1 },
  button: { alignSelf: 'flex-start' }
})

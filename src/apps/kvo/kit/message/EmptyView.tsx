/*
 * Centres an EmptyState in the free height of its parent and adds a button below it when both
 * label and handler are set. Title, body and image pass through to EmptyState unchanged.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { EmptyState, type EmptyStateProps } from './EmptyState'

interface EmptyViewProps extends Pick<EmptyStateProps, 'title' | 'body' | 'imageSource'> {
  /**
   * Prefix for the view ids: "watchlist" gives "watchlist-list-empty" for the container and
   * "watchlist-list-empty-cta" for the button.
   */
  id?: string
  /** Label of the button, which only appears if `onButtonPress` is set, too. */
  buttonText?: string
  onButtonPress?: () => void
  /**
   * Merged last, so it can override the button's centring and top margin.
   */
  buttonStyle?: StyleProp<ViewStyle>
}

/** Shown instead of an empty list, with an optional button. */
export function EmptyView({ id, buttonText, onButtonPress, buttonStyle, ...rest }: EmptyViewProps) {
  const { spacing } = useVimble()
  return (
    <View {...injectViewId(id && `${id}-list-empty`)} style={[styles.container, { padding: spacing('x4') }]}>
      <EmptyState {...rest} />
      {buttonText && onButtonPress ? (
        <Button
          {...injectViewId(id && `${id}-list-empty-cta`)}
          type="primary"
          style={[styles.button, { marginTop: spacing('x4') }, buttonStyle]}
          onPress={onButtonPress}
        >
          <Button.Text>{buttonText}</Button.Text>
        </Button>
      ) : null}
    </View>
  )
}

/**
 * `flexGrow` lets the view fill a taller parent, and without it there would be no spare height in
 * which to centre the content.
 */
const styles = StyleSheet.create({
  container: { flexGrow: 1, justifyContent: 'center' },
  button: { alignSelf: 'center' }
})

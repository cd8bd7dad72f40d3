import { useEffect } from 'react'
import { Pressable, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { StringifyAsyncStorage } from '../../base/storage/StringifyAsyncStorage'
import { Button } from '../button/Button'
import { Icon } from '../icons/Icon'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

interface IntroTooltipProps {
  /**
   * Storage key whose value is `false` once the agent has seen the tooltip. Without it, `setVisibility` isn't called.
   */
  asyncStorageKey?: string
  isVisible: boolean
  /** Called once the app knows whether the agent has already seen the tooltip. If so, `isVisible` is false. */
  setVisibility?: (isVisible: boolean) => void
  title: string
  description: string
  actionTitle?: string
  handleActionPress?: () => void
  /** Called when the agent presses outside the bubble. */
  handleDismissAction?: () => void
  /** Side of the bubble with the arrow. */
  arrowType?: 'top' | 'bottom'
  /** Distance from the bubble's left edge to the arrow, which is 32 wide. */
  arrowPosition?: number
  containerStyle?: StyleProp<ViewStyle>
  buttonStyle?: StyleProp<ViewStyle>
}

const doNothing = () => undefined

/** Introduces a feature on its first use, in a bubble on top of the neighbouring components. */
export function IntroTooltipModal({
  asyncStorageKey,
  isVisible,
  setVisibility = doNothing,
  title,
  description,
  actionTitle,
  handleActionPress,
  handleDismissAction,
  arrowType = 'bottom',
  arrowPosition = 16,
  containerStyle,
  buttonStyle
}: IntroTooltipProps) {
  const { width } = useWindowDimensions()
  useEffect(() => {
    if (!isVisible || !asyncStorageKey) return
    let isActive = true
    StringifyAsyncStorage.getItem(asyncStorageKey).then(
      stored => isActive && setVisibility(stored !== false),
      () => undefined
    )
    return () => {
      isActive = false
    }
  }, [asyncStorageKey, isVisible, setVisibility])

  if (!isVisible) return null
  const arrow = (
    <Icon
      iconName="kvo-triangle-down"
      style={[styles.arrow, { marginLeft: arrowPosition }, arrowType === 'top' && styles.turned]}
    />
  )
  return (
    <View style={[styles.block, { width: width * 0.8 }, containerStyle]}>
      <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={handleDismissAction} />
      {arrowType === 'top' && arrow}
      <View style={styles.bubble}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.description}>{description}</Text>
        {actionTitle ? (
          <Button
            title={actionTitle}
            onPress={handleActionPress}
            textStyle={styles.buttonText}
            style={[styles.button, buttonStyle]}
          />
        ) : null}
      </View>
      {arrowType === 'bottom' && arrow}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { position: 'absolute', zIndex: 1 },
  arrow: { width: 32, height: 8, fontSize: 16, lineHeight: 8, textAlign: 'center', color: Colors.accent05 },
  turned: { transform: [{ rotate: '180deg' }] },
  bubble: { minHeight: 160, padding: 16, borderRadius: 6, backgroundColor: Colors.accent05 },
  title: { ...Fonts.weight500_18, lineHeight: 22, color: Colors.white },
  description: { ...Fonts.weight300_12, lineHeight: 18, marginTop: 10, color: Colors.white },
  button: { width: 100, marginTop: 12, borderRadius: 4, backgroundColor: Colors.white },
  buttonText: { ...Fonts.weight300_16, color: Colors.text01 }
})

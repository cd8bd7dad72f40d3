import { type LayoutChangeEvent, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated'
import { webProps } from '../foundation/webProps'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import type { AccordionBase } from './createAccordionBase'

/** How long the panel takes to open and close, in ms. */
export enum AnimateDuration {
  Enter = 250,
  Exit = 200
}

const content = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    position: 'absolute',
    maxWidth: '100%',
    paddingVertical: spacing('x3'),
    paddingHorizontal: spacing('x4')
  })
)

export function createAccordionPanel({ useVimble, useAccordion, Text, defaultTestIDs }: AccordionBase) {
  const testIDs = defaultTestIDs ? { panel: 'vimble-accordion-panel', body: 'vimble-accordion-panel-body' } : undefined

  function AccordionPanel({ style, onLayout, testID, ...rest }: ViewProps) {
    const expanded = useAccordion().expanded === true
    const contentHeight = useSharedValue(0)
    const height = useDerivedValue(() =>
      withTiming(expanded ? contentHeight.value : 0, {
        duration: expanded ? AnimateDuration.Enter : AnimateDuration.Exit
      })
    )
    const heightStyle = useAnimatedStyle(() => ({ height: height.value }))

    const measure = (event: LayoutChangeEvent) => {
      contentHeight.value = event.nativeEvent.layout.height
      onLayout?.(event)
    }
    return (
      <Animated.View
        aria-hidden={!expanded}
        {...webProps({ inert: !expanded })}
        style={[style, styles.clip, heightStyle]}
      >
        <View
          {...rest}
          testID={testID ?? testIDs?.panel}
          style={[content(useVimble()), style, styles.inside]}
          onLayout={measure}
        />
      </Animated.View>
    )
  }
  AccordionPanel.displayName = 'Accordion.Panel'

  function AccordionPanelBody(props: TextProps) {
    const color = useAccordion().disabled ? 'text/inactive/primary' : 'text/active/secondary'
    return <Text typography="body/s" color={color} testID={testIDs?.body} {...props} />
  }
  AccordionPanelBody.displayName = 'Accordion.Panel.Body'

  return withStaticProperties(AccordionPanel, { Body: AccordionPanelBody })
}

// Both views get the caller's style: the outer one applies its margin, the inner one its padding.
const styles = StyleSheet.create({
  clip: {
    overflow: 'hidden',
    paddingTop: 0,
    paddingBottom: 0,
    paddingLeft: 0,
    paddingRight: 0,
    paddingStart: 0,
    paddingEnd: 0
  },
  inside: {
    marginTop: 0,
    marginBottom: 0,
    marginLeft: 0,
    marginRight: 0,
    marginStart: 0,
    marginEnd: 0
  }
})

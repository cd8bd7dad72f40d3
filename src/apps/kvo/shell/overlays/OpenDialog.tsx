import { SheetLayer } from '@vimble/bottom-sheet/SheetLayer'
import { useCloseGuard } from '@vimble/front/closeGuard'
import { PressGuard } from '@vimble/front/PressGuard'
import { ErrorWarningAlertOutline } from '@vimble/icons/ErrorWarningAlertOutline'
import { Icon } from '@vimble/packages/kelvaro'
import { type ReactNode, useId } from 'react'
import { Animated, ScrollView, View } from 'react-native'
import type { AlertDialogContent } from '../../base/contexts/useAlertDialog'
import { useFadeIn } from '../../base/hooks/useFadeIn'
import { Touchable } from '../../kit/press/Touchable'
import { Text, type TextProps } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'

interface OpenDialogProps {
  content: AlertDialogContent
  close: () => void
}

export function OpenDialog({ content, close }: OpenDialogProps) {
  const { title, description, subDescription, buttons = [], configs = {} } = content
  const { isColum, isReverse, isNotUppercase } = configs.buttons ?? {}
  const { isWarningIconVisible, ...emphasis } = configs.description ?? {}
  const { alert } = useTheme()
  const titleID = useId()
  const opacity = useFadeIn(true, 150)
  useCloseGuard()
  const orderedButtons = isReverse ? [...buttons].reverse() : buttons
  // If the only button has an action, such as hiding the global loader, the agent has to press it.
  const isDismissable = buttons.length !== 1 || !buttons[0]?.onPress
  return (
    <SheetLayer titleID={titleID} onBack={() => isDismissable && close()}>
      <Animated.View testID="alert-dialog" style={[alert.backdrop, { opacity }]}>
        <View role="alert" style={alert.container}>
          <ScrollView bounces={false} style={alert.content}>
            {isWarningIconVisible && (
              <Icon icon={ErrorWarningAlertOutline} width={32} height={32} color="icon/error/primary" />
            )}
            {title ? (
              <Text
                role="heading"
                nativeID={titleID}
                type={Text.types.Title}
                style={[alert.title, configs.title?.textStyle]}
              >
                {title}
              </Text>
            ) : null}
            <Passage
              id="alert-description"
              content={description}
              type={Text.types.BodyRegular2}
              style={alert.description}
              isParsedText={!!emphasis.pattern}
              parsedTextProps={{ parse: emphasis.pattern && [{ ...emphasis, pattern: emphasis.pattern }] }}
            />
            <Passage content={subDescription} type={Text.types.BodyRegular3} style={alert.subDescription} />
          </ScrollView>
          <View style={[alert.buttons, isColum && alert.buttonsColumn]}>
            {orderedButtons.map(({ text, textStyle, onPress }) => (
              <Touchable
                key={text}
                style={alert.button}
                onPress={() => {
                  close()
                  onPress?.()
                }}
              >
                <Text style={[alert.buttonText, !isNotUppercase && { textTransform: 'uppercase' }, textStyle]}>
                  {text}
                </Text>
              </Touchable>
            ))}
            {/* Ignores presses at first, because the dialog may open under the agent's finger. */}
            <PressGuard resetKey={title} />
          </View>
        </View>
      </Animated.View>
    </SheetLayer>
  )
}

const Passage = ({ content, ...rest }: TextProps & { content?: string | (() => ReactNode) }) => {
  if (typeof content === 'function') return content()
  return content ? <Text {...rest}>{content}</Text> : null
}

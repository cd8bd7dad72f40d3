import type { ReactNode } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface FieldLayoutProps {
  errorFieldID?: string
  rightInfoFieldID?: string
  title?: string
  /** Shown below the title. */
  subTitle?: string
  /** Note next to the title, such as "Required". */
  requiredInfo?: string
  infoText?: string
  rightInfoText?: string
  /** Shown instead of `infoText`. */
  error?: string
  /** If false, the error looks like an info text. */
  shouldShowError?: boolean
  footerInfoText?: string
  withBottomMargin?: boolean
  style?: StyleProp<ViewStyle>
  errorStyle?: StyleProp<TextStyle>
  children?: ReactNode
}

/** A field with its title, errors and other information. */
export function FieldLayout({
  errorFieldID,
  rightInfoFieldID,
  title,
  subTitle,
  requiredInfo,
  infoText,
  rightInfoText,
  error,
  shouldShowError = true,
  footerInfoText,
  withBottomMargin = false,
  style,
  errorStyle,
  children
}: FieldLayoutProps) {
  const { fieldLayout: styles } = useTheme()
  const { CaptionWarningText, BodyRegular3, BodySmall1, SectionLabel } = Text.types
  const hasError = shouldShowError && !!error
  const hasLeftText = !!infoText || hasError
  return (
    <View style={[styles.container, withBottomMargin && styles.bottomMargin, style]}>
      {title ? (
        <View style={styles.titleRow}>
          <Text type={SectionLabel} style={styles.title}>
            {title}
            {subTitle ? (
              <Text type={BodySmall1} style={styles.subTitle}>
                {`\n${subTitle}`}
              </Text>
            ) : null}
          </Text>
          {requiredInfo ? (
            <Text type={CaptionWarningText} style={styles.required}>
              {requiredInfo}
            </Text>
          ) : null}
        </View>
      ) : null}
      {children}
      {hasLeftText || rightInfoText ? (
        <View style={styles.infoRow}>
          {hasLeftText && (
            <Text
              id={errorFieldID}
              type={BodyRegular3}
              role={hasError ? 'alert' : undefined}
              style={[styles.info, hasError && styles.error, errorStyle]}
            >
              {error || infoText}
            </Text>
          )}
          {rightInfoText ? (
            <Text
              id={rightInfoFieldID}
              type={BodyRegular3}
              style={[styles.rightInfo, !hasLeftText && styles.single, hasError && styles.error]}
            >
              {rightInfoText}
            </Text>
          ) : null}
        </View>
      ) : null}
      {footerInfoText ? (
        <Text type={BodyRegular3} style={styles.info}>
          {footerInfoText}
        </Text>
      ) : null}
    </View>
  )
}

import { injectViewId } from '@platform/react/injectViewId'
import { textFor } from '@vimble/text/LiveText'
import { labelRole } from '@vimble/text/labelRole'
import { oneLine } from '@vimble/text/oneLine'
import type { Ref } from 'react'
import type { TextProps as PlainTextProps, Text as PlatformText } from 'react-native'
import { useTheme } from '../theme'
import { ParsedText, type ParsedTextProps } from './ParsedText'
import { TextType } from './TextType'

export interface TextProps extends PlainTextProps {
  type?: TextType
  id?: string
  /** Whether to format parts of the text as defined in `parsedTextProps`. */
  isParsedText?: boolean
  parsedTextProps?: Partial<ParsedTextProps>
  ref?: Ref<PlatformText>
}

function BaseText({
  type = TextType.BodyRegular1,
  style,
  id,
  isParsedText = false,
  parsedTextProps,
  ...rest
}: TextProps) {
  const { typography } = useTheme()
  const styles = [typography[type], rest.numberOfLines === 1 && oneLine, style]
  if (isParsedText) return <ParsedText style={styles} {...parsedTextProps} {...injectViewId(id)} {...rest} />
  const PlainText = textFor(rest)
  return <PlainText style={styles} allowFontScaling={false} {...labelRole(rest)} {...injectViewId(id)} {...rest} />
}

/** Text in one of the theme's named styles. */
export const Text = Object.assign(BaseText, { displayName: 'Text', types: TextType })

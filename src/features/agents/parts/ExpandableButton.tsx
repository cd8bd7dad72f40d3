import { Text, useVimble } from '@vimble/packages/agent-profile'
import type { ColorToken, TypographyToken } from '@vimble/theme/tokenPaths'
import { useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { VimbleBottomModalWrapper } from './VimbleBottomModalWrapper'

interface ExpandableButtonProps {
  text: string
  /** Title of the bottom sheet with the whole text. */
  title?: string
  maxLines?: number
  typography?: TypographyToken
  color?: ColorToken
  readMoreText?: string
  readMoreTypography?: TypographyToken
  /** Whether the whole text expands in place or opens in a bottom sheet. */
  expandMode?: 'expand' | 'sheet'
  onReadMorePress?: () => void
  surroundTextWithQuotes?: boolean
}

/** Shows the first lines of a text, and a button if there are more. */
export function ExpandableButton({
  text,
  title,
  maxLines = 3,
  typography = 'body/s',
  color,
  readMoreText,
  readMoreTypography = 'label/s',
  expandMode = 'sheet',
  onReadMorePress,
  surroundTextWithQuotes = false
}: ExpandableButtonProps) {
  const t = useAgentsTranslation()
  const vimble = useVimble()
  const { fontScale } = useWindowDimensions()
  const [longText, setLongText] = useState<string>()
  const [isOpen, setOpen] = useState(false)
  const displayedText = surroundTextWithQuotes ? `“${text}”` : text
  const isLong = longText === text
  const isExpanded = isOpen && expandMode === 'expand'
  const collapsedHeight = (vimble.typography(typography).lineHeight ?? 24) * fontScale * maxLines

  return (
    <View style={styles.column}>
      <View style={!isExpanded && { maxHeight: collapsedHeight, overflow: 'hidden' }}>
        <Text
          typography={typography}
          color={color}
          // Don't truncate the text before its full height has been measured.
          numberOfLines={isLong && !isExpanded ? maxLines : undefined}
          onLayout={({ nativeEvent }) => {
            if (nativeEvent.layout.height > collapsedHeight + 1) setLongText(text)
          }}
        >
          {displayedText}
        </Text>
      </View>
      {isLong && (
        <Pressable
          role="button"
          aria-expanded={expandMode === 'expand' ? isExpanded : undefined}
          hitSlop={8}
          testID="read-more"
          onPress={() => {
            if (!isOpen) onReadMorePress?.()
            setOpen(!isOpen)
          }}
        >
          <Text typography={readMoreTypography} underline>
            {isExpanded ? t('read_less') : (readMoreText ?? t('read_more'))}
          </Text>
        </Pressable>
      )}
      {expandMode === 'sheet' && (
        <VimbleBottomModalWrapper isVisible={isOpen} title={title} id="whole-text" onClosePress={() => setOpen(false)}>
          <Text typography={typography}>{displayedText}</Text>
        </VimbleBottomModalWrapper>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ column: { alignItems: 'flex-start', gap: 4 } })

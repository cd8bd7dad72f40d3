import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { StyleSheet, View } from 'react-native'
import { ExpandableButton } from '../parts/ExpandableButton'
import { KvoAwardIcon } from './KvoAwardIcon'

interface AwardItemProps {
  title: string
  date: string
  description?: string
  issuedBy?: string
  /** Maximum number of lines of the description. Ignored unless `shouldClipDescription` is true. */
  maxLines?: number
  shouldClipDescription?: boolean
  expandMode?: 'expand' | 'sheet'
  onPress?: () => void
  withSeparator?: boolean
}

export function AwardItem({
  title,
  date,
  description,
  issuedBy,
  maxLines = 3,
  shouldClipDescription = false,
  expandMode = 'expand',
  onPress,
  withSeparator = false
}: AwardItemProps) {
  const { spacing } = useVimble()
  const secondaryText = { typography: 'caption/xs', color: 'text/active/secondary' } as const
  const rowProps = {
    borderColor: 'border/active/secondary' as const,
    borderBottomWidth: withSeparator ? 1 : 0,
    style: [styles.row, { gap: spacing('x4') }, withSeparator && { paddingBottom: spacing('x4') }]
  }
  const content = (
    <>
      <KvoAwardIcon />
      <View style={[styles.texts, { gap: spacing('x2') }]}>
        <Text typography="label/s">{title}</Text>
        {date || issuedBy ? <Text {...secondaryText}>{[date, issuedBy].filter(Boolean).join(' | ')}</Text> : null}
        {description && shouldClipDescription ? (
          <ExpandableButton
            {...secondaryText}
            text={description}
            maxLines={maxLines}
            readMoreTypography="caption/s"
            expandMode={expandMode}
          />
        ) : null}
        {description && !shouldClipDescription ? <Text {...secondaryText}>{description}</Text> : null}
      </View>
    </>
  )
  if (!onPress) return <Surface {...rowProps}>{content}</Surface>
  return (
    <Surface.Pressable role="button" {...rowProps} onPress={onPress}>
      {content}
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexShrink: 1 }, texts: { flex: 1 } })

import { injectViewId } from '@platform/react/injectViewId'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Loader } from '../../../kit/Loader'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface ProfileItemViewProps {
  /** Test ID of the row, and prefix for those of its parts. */
  id: string
  title: string
  /** Value in the row. Without a value, the row shows the placeholder or "optional". */
  context?: string
  contextPlaceholder?: string
  /** Whether the value is bold. Defaults to `hasEditableIndicator`. */
  contextTextType?: boolean
  isContextTextRed?: boolean
  hasEditableIndicator?: boolean
  isIndicatorShowing?: boolean
  isClickable?: boolean
  noBorder?: boolean
  onPress?: () => void
}

export function ProfileItemView({
  id,
  title,
  context,
  contextPlaceholder,
  contextTextType,
  isContextTextRed = false,
  hasEditableIndicator = false,
  isIndicatorShowing = false,
  isClickable = false,
  noBorder = false,
  onPress
}: ProfileItemViewProps) {
  const { editProfileScreen: themeStyles, colors } = useTheme()
  const { formatMessage } = useLocalize()
  const type = (contextTextType ?? hasEditableIndicator) ? Text.types.ContextBold2 : Text.types.BodyRegular2
  const border = !noBorder && { borderBottomWidth: 1, borderBottomColor: colors.border }
  const contents = (
    <>
      <View style={styles.texts}>
        <Text id={`${id}-item-title`} type={Text.types.BodyRegular2}>{`${title} `}</Text>
        {context ? (
          <Text
            id={`${id}-item-context-${isContextTextRed ? 'red-' : ''}title`}
            type={type}
            numberOfLines={1}
            style={[styles.value, isContextTextRed && { color: colors.error }]}
          >
            {context}
          </Text>
        ) : (
          <Text id={`${id}-item-placeholder`} type={type} style={[styles.value, themeStyles.value]}>
            {contextPlaceholder || formatMessage({ id: 'common.optional' })}
          </Text>
        )}
      </View>
      {isIndicatorShowing ? (
        <View {...injectViewId(`${id}-loader`)}>
          <Loader />
        </View>
      ) : hasEditableIndicator ? (
        <View {...injectViewId(`${id}-icon-container`)}>
          <IconDorvelle
            {...injectViewId(`${id}-icon`)}
            name={IconDorvelle.icons.Edit}
            color={colors.textSecondary}
            style={styles.icon}
          />
        </View>
      ) : null}
    </>
  )
  return isClickable ? (
    <Touchable id={id} withThrottle style={[themeStyles.row, styles.row, border]} onPress={onPress}>
      {contents}
    </Touchable>
  ) : (
    <View {...injectViewId(id)} style={[themeStyles.row, styles.row, border]}>
      {contents}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { columnGap: 12 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  // Shrink a long value, not the title.
  value: { flex: 1, minWidth: 0, textAlign: 'right' },
  icon: { fontSize: 20 }
})

import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { injectViewId } from '@platform/react/injectViewId'
import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { noFocusRing } from '@vimble/foundation/noFocusRing'
import { maxLengthFor } from '@vimble/text-field/maxLengthFor'
import { useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, TextInput } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { TEXT_ENTRY } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../base/navigation/Routes'
import { HeaderRightButton } from '../../kit/header/HeaderRightButton'
import { useLeaveDialog } from '../../kit/hooks/useLeaveDialog'
import { usePreventLeave } from '../../kit/hooks/usePreventLeave'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'

export function TextEntryScreen() {
  const navigation = useNavigation<ScreenNavigation>()
  const { key, params } = useRoute<ScreenRoute<typeof TEXT_ENTRY>>()
  const { value = '', placeholder, limit, headerTitle, headerRightButtonTitle, onStartEditing, onOkPress } = params
  const { colors, typography } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const [text, setText] = useState(value)
  const title = headerRightButtonTitle ?? formatMessage({ id: 'common.save' })

  const isAccepted = useRef(false)
  const confirmLeave = useLeaveDialog()
  usePreventLeave(text !== value, leave => (isAccepted.current ? leave() : confirmLeave(leave)))

  useLayoutEffect(() => {
    const close = () => {
      isAccepted.current = true
      // Close only this screen: another one may have opened above it.
      const { key: target, routes } = navigation.getState()
      if (routes.some(route => route.key === key)) navigation.dispatch({ ...StackActions.pop(), source: key, target })
    }
    navigation.setOptions({
      headerRight: () => (
        <HeaderRightButton
          id="text-entry-save"
          title={title}
          titleStyle={{ color: colors.link }}
          disabled={text === value}
          withThrottle
          onPress={() => onOkPress?.(text, { goBack: close })}
        />
      )
    })
  }, [navigation, key, title, colors, text, value, onOkPress])

  return (
    <KeyboardScrollView
      style={{ backgroundColor: colors.surface }}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
      keyboardShouldPersistTaps="handled"
    >
      <TextInput
        {...injectViewId('text-entry-input')}
        autoFocus
        multiline
        accessibilityLabel={headerTitle}
        placeholder={placeholder}
        placeholderTextColor={colors.textThird}
        maxLength={maxLengthFor(limit, text)}
        value={text}
        style={[typography.bodyRegular1, styles.input, noFocusRing, { color: colors.textPrimary }]}
        onFocus={onStartEditing}
        onChangeText={setText}
      />
      {limit ? (
        <Text type={Text.types.Caption} style={{ color: colors.textThird }}>
          {formatMessage({ id: 'text_entry.count' }, { count: text.length, limit })}
        </Text>
      ) : null}
    </KeyboardScrollView>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 16, rowGap: 8 },
  input: { flexGrow: 1, minHeight: 200, textAlignVertical: 'top' }
})

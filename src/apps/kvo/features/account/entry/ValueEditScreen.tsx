import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { EDIT_STREET_ADDRESS } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { HeaderRightButton } from '../../../kit/header/HeaderRightButton'
import { useLeaveDialog } from '../../../kit/hooks/useLeaveDialog'
import { usePreventLeave } from '../../../kit/hooks/usePreventLeave'
import { Input } from '../../../kit/input/Input'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

/** Screen to edit one short value, or two that belong together. */
export function ValueEditScreen() {
  const navigation = useNavigation<ScreenNavigation>()
  const { params } = useRoute<ScreenRoute<typeof EDIT_STREET_ADDRESS>>()
  const { firstValue = '', firstValueName, secondValue = '', secondValueName } = params
  const { keyboardType = 'default', isMultiline, validate, onSavePressed, goBackOnSave = true } = params
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const [first, setFirst] = useState(firstValue)
  const [second, setSecond] = useState(secondValue)
  const [saved, setSaved] = useState([firstValue, secondValue])
  const [error, setError] = useState<string>()
  const [wasChanged, setWasChanged] = useState(false)

  const isLeaving = useRef(false)
  const confirmLeave = useLeaveDialog()
  usePreventLeave(first !== saved[0] || second !== saved[1], leave =>
    isLeaving.current ? leave() : confirmLeave(leave)
  )

  useLayoutEffect(() => {
    const save = () => {
      const errorText = validate?.(first)
      setError(errorText)
      if (errorText) return
      onSavePressed(first, secondValueName ? second : undefined)
      setSaved([first, second])
      if (!goBackOnSave) return
      isLeaving.current = true
      navigation.goBack()
    }
    navigation.setOptions({
      headerRight: () => (
        <HeaderRightButton
          id="save-cta"
          title={formatMessage({ id: 'common.save' })}
          titleStyle={{ color: colors.link }}
          disabled={!wasChanged}
          withThrottle
          onPress={save}
        />
      )
    })
  })

  const optional = (id: string) => (
    <Text id={id} type={Text.types.Caption} style={{ color: colors.textThird }}>
      {formatMessage({ id: 'common.optional' })}
    </Text>
  )
  return (
    <KeyboardScrollView
      style={{ backgroundColor: colors.surface }}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
      keyboardShouldPersistTaps="handled"
    >
      <View style={styles.field}>
        <Input
          id="value-editor-input"
          label={firstValueName}
          keyboardType={keyboardType}
          // Only correct and capitalise plain text, not e-mail addresses, URLs or numbers.
          autoCorrect={keyboardType === 'default'}
          autoCapitalize={keyboardType === 'default' ? undefined : 'none'}
          multiline={isMultiline}
          autoFocus
          error={error}
          value={first}
          onChangeText={text => {
            setError(undefined)
            setFirst(text)
            if (text !== firstValue) setWasChanged(true)
          }}
        />
        {optional('value-editor-message-count-title')}
      </View>
      {secondValueName ? (
        <View style={styles.field}>
          <Input
            id="value-editor-second-input"
            label={secondValueName}
            value={second}
            onChangeText={text => {
              setSecond(text)
              if (text !== secondValue) setWasChanged(true)
            }}
          />
          {optional('value-editor-second-value-count-title')}
        </View>
      ) : null}
    </KeyboardScrollView>
  )
}

const styles = StyleSheet.create({ content: { padding: 16, rowGap: 16 }, field: { rowGap: 4 } })

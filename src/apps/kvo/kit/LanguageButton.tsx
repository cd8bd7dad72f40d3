import { Text } from '@vimble/packages/kelvaro'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { LANGUAGE_NAMES, LOCALIZATION_CONFIG } from '../base/constants/localization'
import { useLocalize } from '../base/contexts/useLocalize'
import { useStore } from '../stores/StoreProvider'
import { Touchable } from './press/Touchable'

/** Switches to the market's other language. Hidden in markets with only one. */
export const LanguageButton = observer(function LanguageButton({
  color = 'text/static/primary'
}: {
  color?: ColorToken
}) {
  const { appState } = useStore()
  const { formatMessage, locale: current } = useLocalize()
  const other = LOCALIZATION_CONFIG.supported.find(locale => locale !== current)
  if (!other) return null
  return (
    <Touchable
      id="change-language"
      accessibilityLabel={`${formatMessage({ id: 'login.change_language' })}: ${LANGUAGE_NAMES[other]}`}
      withThrottle
      onPress={() => appState.changeLocale(other)}
      style={styles.button}
    >
      <Text typography="label/s" color={color}>
        {LANGUAGE_NAMES[other]}
      </Text>
    </Touchable>
  )
})

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' }
})

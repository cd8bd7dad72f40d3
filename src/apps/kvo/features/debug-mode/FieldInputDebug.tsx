import { selectedProps } from '@vimble/foundation/selectedProps'
import { memo } from 'react'
import { View } from 'react-native'
import type { ConfigRecord } from '../../base/addresses/configuration'
import { verifyUrl } from '../../base/addresses/verifyUrl'
import type { configScreen, Environment } from '../../base/constants/environments'
import { Button } from '../../kit/button/Button'
import { EMPTY_ERROR, Input } from '../../kit/input/Input'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'

export type ConfigKey = keyof typeof configScreen

interface FieldInputDebugProps {
  value: string | { title: string; environment: readonly Environment[] }
  keyName: ConfigKey
  onChangeText: (keyName: ConfigKey, value: string, isEnvironment: boolean) => void
  configs?: Partial<ConfigRecord>
}

/** Input for one setting: a list of environments, or a text field for a URL. */
export const FieldInputDebug = memo(({ value, keyName, onChangeText, configs = {} }: FieldInputDebugProps) => {
  const { debugMode } = useTheme()
  const current = configs[keyName] ?? ''
  if (typeof value === 'string') {
    return (
      <Input
        id={`debug-mode-screen-${keyName}`}
        label={value}
        value={current}
        autoCapitalize="none"
        autoCorrect={false}
        error={verifyUrl(current) ? undefined : EMPTY_ERROR}
        showError={false}
        onChangeText={text => onChangeText(keyName, text, false)}
      />
    )
  }
  return (
    <>
      <Text>{value.title}</Text>
      <View style={debugMode.row}>
        {value.environment.map(name => (
          <Button
            key={name}
            id={`debug-mode-screen-env-${name}`}
            type={name === current ? Button.types.Bordered : Button.types.Primary}
            title={{ name }}
            {...selectedProps(name === current)}
            onPress={() => onChangeText(keyName, name, true)}
          />
        ))}
      </View>
    </>
  )
})

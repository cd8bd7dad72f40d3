import { Text, useVimble } from '@vimble/packages/core'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { StyleSheet, View } from 'react-native'
import { failureText } from './failureText'

const column = themedStyle(({ spacing }: Vimble) => ({ rowGap: spacing('x2') }))

export const Messages = ({ reason }: { reason: string }) => (
  <View role="alert" style={column(useVimble())}>
    <Text typography="label/l" style={styles.centred}>
      {failureText('title')}
    </Text>
    <Text typography="body/xs" color="text/active/secondary" style={styles.centred}>
      {reason}
    </Text>
  </View>
)

const styles = StyleSheet.create({ centred: { textAlign: 'center' } })

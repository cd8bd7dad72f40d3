import { useNavigation } from '@react-navigation/native'
import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { Text, useVimble } from '@vimble/packages/core'
import { RoundButton } from '@vimble/packages/core/Button'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { StyleSheet, View, type ViewStyle } from 'react-native'

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing('x3'),
    paddingHorizontal: spacing('x4'),
    columnGap: spacing('x4')
  })
)

/** Header with a back button, for a screen whose content is still loading or couldn't be loaded. */
export function ResultNavHeader({ title }: { title?: string }) {
  const navigation = useNavigation()
  const vimble = useVimble()
  if (!navigation.canGoBack()) return null
  return (
    <View style={row(vimble)}>
      <RoundButton small type="secondary" aria-label={a11yLabel('back')} onPress={() => navigation.goBack()}>
        <ArrowLeftOutline />
      </RoundButton>
      {title ? (
        <Text typography="label/l" numberOfLines={1} ellipsizeMode="tail" style={styles.title}>
          {title}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ title: { flexShrink: 1 } })

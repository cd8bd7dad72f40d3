import { TrophyWinChampionFill } from '@vimble/icons/TrophyWinChampionFill'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View, type ViewProps } from 'react-native'

interface AwardTagProps extends ViewProps {
  award?: string
}

export function AwardTag({ award, style, ...rest }: AwardTagProps) {
  const { spacing } = useVimble()
  if (!award) return null
  return (
    <Surface
      borderRadius="small"
      {...rest}
      style={[styles.tag, { marginTop: spacing('x3'), marginBottom: spacing('x6') }, style]}
    >
      <LinearGradient colors={['#FFE4D8', '#FFFFFF']} start={[0, 0]} end={[1, 0]} style={StyleSheet.absoluteFill} />
      <View style={[styles.row, { padding: spacing('x2'), gap: spacing('x2') }]}>
        <Icon icon={TrophyWinChampionFill} width={20} height={20} color="border/brand/orange" />
        <Text typography="label/xs" color="text/warning/tertiary" numberOfLines={1} style={styles.texts}>
          {award}
        </Text>
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  tag: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flexShrink: 1 }
})

import { Text, useVimble } from '@vimble/packages/listing-creation'
import { View } from 'react-native'
import { type TextKey, useTexts } from '../../../texts/useTexts'

/** A value from the listing's project, which the agent can't change. */
export function ReadOnlyText({ label, children }: { label: TextKey; children?: string | null }) {
  const t = useTexts()
  const gap = useVimble().spacing('x1')
  if (!children) return null
  return (
    <View style={{ gap }}>
      <Text typography="label/s">{t(label)}</Text>
      <Text typography="body/s">{children}</Text>
    </View>
  )
}

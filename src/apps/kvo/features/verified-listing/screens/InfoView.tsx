import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { thumbsUpBanner } from '../../../kit/images/notices'
import { UnorderedList } from '../parts/UnorderedList'

/** Shows what the agent confirms by applying or, after the application, the next steps. */
export function InfoView({ isSent }: { isSent: boolean }) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  if (isSent)
    return (
      <View role="alert" style={{ gap: spacing('x3') }}>
        <Image source={thumbsUpBanner} contentFit="contain" style={styles.picture} />
        <Text role="heading" typography="title/s">
          {formatMessage({ id: 'vl.sent.title' })}
        </Text>
        <Text typography="body/s">{formatMessage({ id: 'vl.sent.description' })}</Text>
      </View>
    )
  return (
    <Surface borderWidth={1} borderRadius="medium" style={{ padding: spacing('x4'), gap: spacing('x2') }}>
      <Text typography="label/s">{formatMessage({ id: 'vl.declaration.title' })}</Text>
      <UnorderedList
        items={[
          formatMessage({ id: 'vl.declaration.true' }),
          formatMessage({ id: 'vl.declaration.consent' }),
          formatMessage({ id: 'vl.declaration.once' })
        ]}
      />
    </Surface>
  )
}

const styles = StyleSheet.create({ picture: { width: '100%', height: 164 } })

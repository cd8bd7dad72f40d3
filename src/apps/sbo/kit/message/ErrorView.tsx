import type { ImageProps } from 'expo-image'
import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { StringifyAsyncStorage } from '../../base/storage/StringifyAsyncStorage'
import { translate } from '../../base/texts/translate'
import { Button } from '../button/Button'
import { Icon } from '../icons/Icon'
import { Image } from '../images/Image'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

interface ErrorViewProps {
  title?: string
  description?: string
  image?: ImageProps['source']
  actionLabel?: string
  action?: () => void
  buttonStyle?: StyleProp<ViewStyle>
  /** Shows the ID by which support finds the crash reports of this installation. */
  showSupportId?: boolean
  style?: StyleProp<ViewStyle>
}

function SupportId() {
  const [id, setId] = useState<string | null>()
  useEffect(() => {
    StringifyAsyncStorage.getItem<string>(StringifyAsyncStorage.KEY.uuid).then(setId, () => undefined)
  }, [])
  return id ? (
    <Text selectable style={styles.supportId}>
      {translate('support_id', { id })}
    </Text>
  ) : null
}

/** Replaces the content of a screen that failed to load. */
export const ErrorView = ({
  title,
  description,
  image,
  actionLabel,
  action,
  buttonStyle,
  showSupportId = false,
  style
}: ErrorViewProps) => (
  <View role="alert" style={[styles.column, style]}>
    {image ? (
      <Image source={image} contentFit="contain" style={styles.picture} />
    ) : (
      <Icon iconName="generic-error-ic" style={styles.icon} />
    )}
    {title ? <Text style={styles.title}>{title}</Text> : null}
    {description ? <Text style={styles.description}>{description}</Text> : null}
    {actionLabel ? (
      <Button.Contained title={actionLabel} onPress={action} style={[styles.button, buttonStyle]} />
    ) : null}
    {showSupportId ? <SupportId /> : null}
  </View>
)

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  picture: { width: 160, height: 120 },
  icon: { fontSize: 64, color: Colors.badgeGray },
  title: { ...Fonts.weight500_18, textAlign: 'center', color: Colors.text },
  description: { ...Fonts.weight300_16, lineHeight: 24, textAlign: 'center', color: Colors.text02 },
  button: { minWidth: 160, marginTop: 8 },
  supportId: { ...Fonts.weight300_12, textAlign: 'center', color: Colors.labelDescription }
})

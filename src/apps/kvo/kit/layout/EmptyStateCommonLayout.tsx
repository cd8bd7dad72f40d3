import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface EmptyStateCommonLayoutProps {
  id?: string
  title: string
  description?: string
  /** Title of the button. Without it, the button is hidden. */
  ctaTitle?: string
  onPress?: () => void
}

/** Title, description and optional button for a card without content. */
export function EmptyStateCommonLayout({ id, title, description, ctaTitle, onPress }: EmptyStateCommonLayoutProps) {
  const { emptyState: styles } = useTheme()
  const partId = (name: string) => id && `${id}-${name}`
  return (
    <View {...injectViewId(partId('container'))} style={styles.container}>
      <IconDorvelle {...injectViewId(partId('icon'))} name={IconDorvelle.icons.Mail} style={styles.icon} />
      <Text id={partId('title')} type={Text.types.SubHeading} style={styles.title}>
        {title}
      </Text>
      {description ? (
        <Text id={partId('description')} type={Text.types.SubText2} style={styles.description}>
          {description}
        </Text>
      ) : null}
      {ctaTitle ? (
        <Touchable id={partId('cta')} style={styles.cta} onPress={onPress}>
          <Text id={partId('cta-title')} type={Text.types.Button} style={styles.ctaTitle}>
            {ctaTitle}
          </Text>
          <IconDorvelle
            {...injectViewId(partId('arrow-right-icon'))}
            name={IconDorvelle.icons.ArrowRight}
            style={styles.arrow}
          />
        </Touchable>
      ) : null}
    </View>
  )
}

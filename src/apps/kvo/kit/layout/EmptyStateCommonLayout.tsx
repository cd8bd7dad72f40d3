import { injectViewId } from '@platform/injectViewId'
import { View } from 'react-native'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface EmptyStateCommonLayoutProps {
  id?: string
  title: string
  description?: string
  /** Without a title, there is no button. */
  ctaTitle?: string
  onPress?: () => void
}

/** Shown in a card without messages. */
export function EmptyStateCommonLayout({ id, title, description, ctaTitle, onPress }: EmptyStateCommonLayoutProps) {
  const { emptyState: look } = useTheme()
  const partId = (name: string) => id && `${id}-${name}`
  return (
    <View {...injectViewId(partId('container'))} style={look.container}>
      <IconDorvelle {...injectViewId(partId('icon'))} name={IconDorvelle.icons.Mail} style={look.icon} />
      <Text id={partId('title')} type={Text.types.SubHeading} style={look.title}>
        {title}
      </Text>
      {description ? (
        <Text id={partId('description')} type={Text.types.SubText2} style={look.description}>
          {description}
        </Text>
      ) : null}
      {ctaTitle ? (
        <Touchable id={partId('cta')} style={look.cta} onPress={onPress}>
          <Text id={partId('cta-title')} type={Text.types.Button} style={look.ctaTitle}>
            {ctaTitle}
          </Text>
          <IconDorvelle
            {...injectViewId(partId('arrow-right-icon'))}
            name={IconDorvelle.icons.ArrowRight}
            style={look.arrow}
          />
        </Touchable>
      ) : null}
    </View>
  )
}

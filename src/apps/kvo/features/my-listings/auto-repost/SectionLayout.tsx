import { injectViewId } from '@platform/react/injectViewId'
import type { ReactNode } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface SectionLayoutProps {
  id: string
  title: string
  /** Title of the section's button. Missing if the section has no button. */
  accessoryButtonTitle?: string
  accessoryButtonDisabled?: boolean
  onAccessoryButtonPress?: () => void
  containerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  children?: ReactNode
}

/** A section of the auto-repost screens, with a title and an optional button. */
export function SectionLayout({
  id,
  title,
  accessoryButtonTitle,
  accessoryButtonDisabled = false,
  onAccessoryButtonPress,
  containerStyle,
  titleStyle,
  children
}: SectionLayoutProps) {
  const { autoRepost: styles } = useTheme()
  return (
    <View {...injectViewId(`${id}-container`)} style={[styles.section, containerStyle]}>
      <View style={styles.sectionHeader}>
        <Text id={`${id}-title`} role="heading" type={Text.types.BodyBold1} style={[styles.sectionTitle, titleStyle]}>
          {title}
        </Text>
        {accessoryButtonTitle ? (
          <Touchable
            id={`${id}-accessory-cta`}
            disabled={accessoryButtonDisabled}
            style={[styles.accessory, accessoryButtonDisabled && styles.dimmed]}
            onPress={onAccessoryButtonPress}
          >
            <Text id={`${id}-accessory-text`} type={Text.types.Button2} style={styles.link}>
              {accessoryButtonTitle}
            </Text>
            <IconDorvelle
              {...injectViewId(`${id}-accessory-icon`)}
              name={IconDorvelle.icons.ChevronRight}
              style={styles.accessoryIcon}
            />
          </Touchable>
        ) : null}
      </View>
      {children}
    </View>
  )
}

import { injectViewId } from '@platform/react/injectViewId'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Button } from '../../../kit/button/Button'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface NoListingsLayoutProps {
  id: string
  withPlusIcon?: boolean
  /** Without a handler, there is no button. */
  onPress?: () => void
  title: string
  description: string
  ctaTitle: string
  /** Further links, shown above the button. */
  children?: ReactNode
}

/** Layout of the messages that replace an empty list. */
export function NoListingsLayout({
  id,
  withPlusIcon = true,
  onPress,
  title,
  description,
  ctaTitle,
  children
}: NoListingsLayoutProps) {
  const { listingStyle: styles } = useTheme()
  return (
    <View {...injectViewId(`${id}-container`)} style={styles.empty}>
      <IconDorvelle name={IconDorvelle.icons.Listings} style={styles.emptyIcon} />
      <Text id={`${id}-title`} role="heading" type={Text.types.SubHeading} style={styles.emptyText}>
        {title}
      </Text>
      <Text id={`${id}-description`} type={Text.types.BodyRegular2} style={styles.emptyText}>
        {description}
      </Text>
      {children}
      {onPress && (
        <Button
          id={`${id}-cta`}
          type={Button.types.Bordered}
          size={Button.sizes.Small}
          icon={withPlusIcon ? { name: IconDorvelle.icons.OutlinePlus } : undefined}
          title={{ name: ctaTitle }}
          onPress={onPress}
        />
      )}
    </View>
  )
}

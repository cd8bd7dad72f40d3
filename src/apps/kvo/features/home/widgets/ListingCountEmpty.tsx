import { injectViewId } from '@platform/react/injectViewId'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '../../../kit/button/Button'
import { useConditionalNavigationToCreateListing } from '../../../kit/create-listing/useConditionalNavigationToCreateListing'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { ctaId, type WidgetRecord } from './WidgetRecord'

interface ListingCountEmptyData {
  title: string
  subTitle: string
  ctaTitle: string
}

/** Invites an agent without listings to create the first one. */
export const ListingCountEmpty = observer(({ id, data }: WidgetRecord<ListingCountEmptyData>) => {
  const { homeWidget, listingCountEmptyStyle: styles } = useTheme()
  const { navigateToCreateListing } = useConditionalNavigationToCreateListing()
  return (
    <View {...injectViewId(id)} style={[styles.container, homeWidget.container, { flexGrow: 0 }]}>
      <IconDorvelle name={IconDorvelle.icons.Listings} style={homeWidget.icon} />
      <Text type={Text.types.SubHeading} style={styles.title}>
        {data?.title}
      </Text>
      {data?.subTitle ? <Text style={styles.description}>{data.subTitle}</Text> : null}
      <Button
        id={ctaId(id)}
        type={Button.types.Bordered}
        icon={{ name: IconDorvelle.icons.OutlinePlus }}
        title={{ name: data?.ctaTitle ?? '' }}
        style={homeWidget.centredButton}
        onPress={navigateToCreateListing}
      />
    </View>
  )
})

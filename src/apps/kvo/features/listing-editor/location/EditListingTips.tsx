import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { MissingProjectButton } from './MissingProjectButton'

/** Parts of the location step that show tips. */
export const EditListingTipsLocation = {
  SelectLocation: 'select-location',
  CreateTemporaryLocation: 'create-temporary-location',
  SelectPropertyType: 'select-property-type'
} as const
export type EditListingTipsLocation = (typeof EditListingTipsLocation)[keyof typeof EditListingTipsLocation]

const { CreateTemporaryLocation, SelectLocation } = EditListingTipsLocation

export function EditListingTips({ location }: { location: EditListingTipsLocation }) {
  const { formatMessage } = useLocalize()
  const { editListingTips: styles } = useTheme()
  const isSearchTip = location === SelectLocation || location === CreateTemporaryLocation
  return (
    <View {...injectViewId(`${location}-container`)} style={styles.container}>
      <View style={styles.row}>
        <IconDorvelle {...injectViewId(`${location}-icon`)} name={IconDorvelle.icons.Tip} style={styles.icon} />
        <Text id={`${location}-title`} type={Text.types.BodyBold2} style={styles.title}>
          {formatMessage({ id: 'edit_listings.tips.title' })}
        </Text>
      </View>
      {isSearchTip && (
        <Text id={`${location}-description`} type={Text.types.BodyRegular2} style={styles.text}>
          {formatMessage({ id: 'edit_listings.tips.description' })}
        </Text>
      )}
      {location !== SelectLocation && (
        <>
          <Text id={`${location}-temp-description`} type={Text.types.BodyRegular2} style={styles.text}>
            {formatMessage({ id: 'edit_listings.tips.temporary_location_description' })}
          </Text>
          <MissingProjectButton />
        </>
      )}
    </View>
  )
}

import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { ChevronRightSmallFill } from '@vimble/icons/ChevronRightSmallFill'
import { Icon, Surface, Text } from '@vimble/packages/kelvaro'
import { StyleSheet } from 'react-native'
import { PROMOTE_MARKETING_MESSAGE } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { PromoteListingIcon } from '../../../kit/icons/PromoteListingIcon'

/**
 * Banner about promoted listings. Pressing it opens the onboarding. A disabled banner only shows a short description.
 */
export function ActionBanner({ disabled = false }: { disabled?: boolean }) {
  const { navigate } = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()
  return (
    <Surface.Pressable
      {...injectViewId('promoted-listing-campaign-action-banner')}
      role="button"
      disabled={disabled}
      backgroundColor={disabled ? 'fill/inactive/primary' : 'fill/brand/lightteal'}
      borderRadius="medium"
      style={styles.banner}
      onPress={() => navigate(PROMOTE_MARKETING_MESSAGE)}
    >
      <Icon icon={PromoteListingIcon} width={24} height={24} color="icon/active/primary" />
      <Text typography="body/s" style={styles.text}>
        {formatMessage({ id: `promote_listing.action.banner.description.${disabled ? 2 : 1}` })}
      </Text>
      {!disabled && <Icon icon={ChevronRightSmallFill} width={20} height={20} color="icon/active/primary" />}
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  text: { flex: 1 }
})

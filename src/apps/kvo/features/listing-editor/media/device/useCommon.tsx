import { photoAlbums } from '@platform/photos/photoAlbums'
import { Platform, StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { useMediaScreenModal } from '../../../../base/contexts/useMediaScreenModal'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { useMediaPermissions } from '../../../device-media/offers'

/**
 * Provides a banner and a menu for agents who have given the app access to only some of their photos. Calls `onChange`
 * when the agent may have selected other photos.
 */
export function useCommon(onChange: () => void) {
  const { formatMessage } = useLocalize()
  const { colors } = useTheme()
  const menu = useMediaScreenModal()
  const { openSettings } = useMediaPermissions()

  const showLimitedAccessOptions = () => {
    const choose = (action: () => unknown) => async () => {
      menu.close()
      await action()
      onChange()
    }
    menu.show([
      {
        title: formatMessage({ id: 'media_gallery.first_option_title' }),
        onPress: choose(photoAlbums.openAccessPicker)
      },
      { title: formatMessage({ id: 'media_gallery.second_option_title' }), onPress: choose(openSettings) },
      { title: formatMessage({ id: 'common.cancel' }), onPress: menu.close }
    ])
  }

  const renderLimitedAccess = (isLimited: boolean) =>
    isLimited &&
    Platform.OS === 'ios' && (
      <View style={[styles.notice, { backgroundColor: colors.infoSurface }]}>
        <Text type={Text.types.Caption} style={{ color: colors.textPrimary }}>
          {`${formatMessage({ id: 'media_gallery.limited_access_title' })} `}
          <Text role="link" type={Text.types.BodyBold2} onPress={showLimitedAccessOptions}>
            {formatMessage({ id: 'common.manage' })}
          </Text>
        </Text>
      </View>
    )

  return { showLimitedAccessOptions, renderLimitedAccess }
}

const styles = StyleSheet.create({ notice: { padding: 12 } })

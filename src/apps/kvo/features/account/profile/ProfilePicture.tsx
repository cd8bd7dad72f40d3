import { injectViewId } from '@platform/react/injectViewId'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, View } from 'react-native'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { pencil } from '../../../kit/images/notices'
import { Profile } from '../../../kit/images/people'
import { Loader } from '../../../kit/Loader'
import { Touchable } from '../../../kit/press/Touchable'
import { useTheme } from '../../../kit/theme'

interface ProfilePictureProps {
  /** Prefix for the test IDs of the picture's parts. */
  id?: string
  source?: string
  profilePictureOnPress: () => void
  isActivityIndicatorRunning?: boolean
}

/** The agent's photo. In Thailand, an existing photo can't be changed. */
export function ProfilePicture({
  id,
  source,
  profilePictureOnPress,
  isActivityIndicatorRunning = false
}: ProfilePictureProps) {
  const { profilePicture: themeStyles, colors } = useTheme()
  const { formatMessage } = useLocalize()
  const idOf = (part: string) => id && `${id}-${part}`
  const label = formatMessage({ id: 'editprofile.change_photo' })
  const loader = (
    <View {...injectViewId(idOf('loader'))} style={styles.loader}>
      <Loader />
    </View>
  )
  if (!source) {
    return (
      <View style={themeStyles.container}>
        <Touchable id={idOf('not-exist')} accessibilityLabel={label} withThrottle onPress={profilePictureOnPress}>
          <Image source={Profile} resizeMode="cover" style={themeStyles.image} />
          {isActivityIndicatorRunning && loader}
        </Touchable>
      </View>
    )
  }
  return (
    <View style={themeStyles.container}>
      <View>
        <Image source={source} resizeMode="contain" style={themeStyles.image} />
        {COUNTRY === Countries.Th ? null : isActivityIndicatorRunning ? (
          loader
        ) : (
          <Touchable
            id={idOf('exist')}
            accessibilityLabel={label}
            hitSlop={8}
            withThrottle
            style={themeStyles.editButton}
            onPress={profilePictureOnPress}
          >
            <Image source={pencil} tintColor={colors.white} style={styles.pencil} />
          </Touchable>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  loader: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  pencil: { width: 16, height: 16 }
})

import { BadgeVerifiedAwardFill } from '@vimble/icons/BadgeVerifiedAwardFill'
import { VimbleImage } from '@vimble/image/VimbleImage'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { EditButton } from '../frame/EditButton'
import { hasScreen } from '../navigation/lazyScreens'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { AwardTag } from './AwardTag'
import { ProfilePhoto } from './ProfilePhoto'
import { agentFrameTypeAtom, profileDetailsAtom } from './profileDetailsAtom'
import { useTrackingEditProfilePhoto } from './useTrackingEditProfilePhoto'

/** Top of the profile, with the agent's photo, name, job title and agency. */
export function ProfileDetails() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const navigation = useAgentsNavigation()
  const frameType = useAtomValue(agentFrameTypeAtom)
  const details = useAtomValue(profileDetailsAtom)
  const { trackEditProfilePhoto } = useTrackingEditProfilePhoto()
  const name = [details.firstName, details.lastName].filter(Boolean).join(' ')
  const licences = [details.agentLicenceId, details.agencyLicenceId].filter(Boolean).join(' | ')
  const canEditPhoto = details.shouldShowProfilePhotoEdit && hasScreen(Screen.EditProfilePhoto)

  const editPhoto = () => {
    trackEditProfilePhoto()
    navigation.navigate(Screen.EditProfilePhoto)
  }
  return (
    <Surface
      testID="profile-details"
      backgroundColor="fill/static/primary"
      style={{ padding: spacing('x4'), gap: spacing('x4') }}
    >
      <ProfilePhoto
        testID="profile-photo"
        frameType={frameType}
        // Use the photo without its frame, because `ProfilePhoto` draws the frame.
        src={details.profileImage?.originalFileUrl || details.profileImageUrl}
        alt={canEditPhoto ? t('edit_photo') : t('photo_of', { name })}
        onClick={canEditPhoto ? editPhoto : undefined}
      />
      <View style={[styles.column, { gap: spacing('x1') }]}>
        <View style={[styles.row, { gap: spacing('x1') }, details.isVerified && { paddingStart: 20 + spacing('x1') }]}>
          <Text typography="title/s" role="heading" style={[styles.texts, styles.centred]}>
            {name}
          </Text>
          {details.isVerified && (
            <View accessible role="img" aria-label={t('verified_agent')}>
              <Icon icon={BadgeVerifiedAwardFill} width={20} height={20} color="border/brand/teal" />
            </View>
          )}
        </View>
        {(details.jobTitle || hasScreen(Screen.EditJobTitle)) && (
          <View
            style={[
              styles.row,
              { gap: spacing('x1') },
              hasScreen(Screen.EditJobTitle) && { paddingStart: 40 + spacing('x1') }
            ]}
          >
            <Text typography="body/s" style={[styles.texts, styles.centred]}>
              {details.jobTitle || t('job_title')}
            </Text>
            {hasScreen(Screen.EditJobTitle) && (
              <EditButton
                label={t('job_title')}
                isEmpty={!details.jobTitle}
                testID="edit-job-title"
                onPress={() => navigation.navigate(Screen.EditJobTitle)}
              />
            )}
          </View>
        )}
        <View style={[styles.row, { gap: spacing('x2'), marginTop: spacing('x2') }]}>
          {details.agencyLogoUrl ? (
            <View style={styles.logo}>
              <VimbleImage src={details.agencyLogoUrl} alt="" objectFit="contain" />
            </View>
          ) : null}
          <View style={styles.texts}>
            {details.agencyName ? <Text typography="body/xs">{details.agencyName}</Text> : null}
            {licences ? (
              <Text typography="caption/xs" color="text/active/secondary">
                {t('licences', { licences })}
              </Text>
            ) : null}
          </View>
        </View>
        <AwardTag award={details.awardTitle} style={styles.award} />
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  // If an element follows the text, the same space is left before the text, so that the text stays centred.
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  texts: { flexShrink: 1 },
  centred: { textAlign: 'center' },
  logo: { width: 40, height: 40 },
  award: { maxWidth: '100%', marginBottom: 0 }
})

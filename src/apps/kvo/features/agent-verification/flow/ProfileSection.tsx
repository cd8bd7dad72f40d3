/*
 * Shows a card with the agent's photo, name and agency, and a text on the verification. It only
 * reads from three stores: profile gives the photo and the agency, while the name comes from
 * agentVerification or, failing that, from auth. As an observer it renders again when these values
 * arrive or change.
 */
import { KvoLogoOutline } from '@vimble/icons/KvoLogoOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Avatar } from '@vimble/packages/kelvaro/Avatar'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { parseMultilanguageString } from '../../../base/formats/parseMultilanguageString'
import { useStore } from '../../../stores/StoreProvider'
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds'

const ids = VERIFIED_AGENTS_VIEWS_IDS.LICENSE_VERIFICATION

/** The agent whose licence is being verified. */
export const ProfileSection = observer(() => {
  const { auth, profile, agentVerification } = useStore()
  const { formatMessage, locale } = useLocalize()
  const { spacing } = useVimble()
  const { photo, agency } = profile.profileData
  // `||` falls through on an empty name as well as a missing one, so the account's name is used
  // until the KYC data holds a real one. Both may be absent, and parseMultilanguageString then
  // receives undefined.
  const name = agentVerification.kycData?.fullName || auth.data?.user.fullName
  // The photo is the first of a list that may be missing, and it is hidden from screen readers
  // because the name stands beside it. The agency uses a ternary with null: with `&&`, an empty
  // name would be placed straight in a View, and React Native wants strings inside a Text.
  return (
    <Surface
      testID={ids.PROFILE_CARD_CONTAINER}
      borderWidth={1}
      borderRadius="medium"
      style={{ padding: spacing('x4'), gap: spacing('x3') }}
    >
      <View style={styles.row}>
        <Text testID={ids.PROFILE_CARD_TITLE} typography="label/s" style={styles.wide}>
          {formatMessage({ id: 'agent_verification_modal.profile.title' })}
        </Text>
        <Icon testID={ids.PROFILE_KELVARO_LOGO} icon={KvoLogoOutline} width={24} height={24} />
      </View>
      <View style={[styles.row, { gap: spacing('x3') }]}>
        <View testID={ids.PROFILE_CARD_IMAGE_CONTAINER} aria-hidden>
          <Avatar testID={ids.PROFILE_CARD_IMAGE} size="md" src={photo?.[0]} />
        </View>
        <View testID={ids.PROFILE_CARD_INFO} style={styles.wide}>
          <Text testID={ids.PROFILE_CARD_AGENT_NAME} typography="body/s">
            {parseMultilanguageString(name, locale)}
          </Text>
          {agency?.name ? (
            <Text testID={ids.PROFILE_CARD_AGENCY_NAME} typography="body/xs" color="text/active/secondary">
              {agency.name}
            </Text>
          ) : null}
        </View>
      </View>
      <Text testID={ids.PROFILE_VERIFICATION_TEXT} typography="body/xs" color="text/active/secondary">
        {formatMessage({ id: 'agent_verification_modal.profile.explanation' })}
      </Text>
    </Surface>
  )
})

/**
 * `wide` takes the width left in a row, which pushes the logo to the far edge and lets a long name
 * wrap beside the photo.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  wide: { flex: 1 }
})

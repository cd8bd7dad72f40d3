import { useNavigation, useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { type EDIT_PROFILE, EDIT_STREET_ADDRESS } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { parseMultilanguageString } from '../../../base/formats/parseMultilanguageString'
import type { RouteParams, ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import type { TextId } from '../../../base/texts/Texts'
import { HeaderRightButton } from '../../../kit/header/HeaderRightButton'
import { useLeaveDialog } from '../../../kit/hooks/useLeaveDialog'
import { usePreventLeave } from '../../../kit/hooks/usePreventLeave'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { AgentVerificationSection } from '../../agent-verification/offers'
import { ProfileLoader } from '../ProfileLoader'
import { isWebsite } from './isWebsite'
import { PersonalInformationHeaderView } from './PersonalInformationHeaderView'
import { ProfileItemView } from './ProfileItemView'
import { ProfilePicture } from './ProfilePicture'
import { useOfferedValues } from './useOfferedValues'
import { usePhotoChange } from './usePhotoChange'
import { useProfileForm } from './useProfileForm'

export const EditProfileScreen = () => (
  <ProfileLoader>
    <ProfileForm />
  </ProfileLoader>
)

type EntryParams = RouteParams<typeof EDIT_STREET_ADDRESS>[0]

const ProfileForm = observer(() => {
  const { auth, profile } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { editProfileScreen: styles, colors } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const { copy, isChanged, isSaving, save } = useProfileForm()
  const { changePhoto, isUploading } = usePhotoChange()
  const { awaited, chooseRegion, chooseAgency, regionName } = useOfferedValues(copy)
  usePreventLeave(isChanged, useLeaveDialog())

  // Each link brings new `params`, and so scrolls again.
  const { params } = useRoute<ScreenRoute<typeof EDIT_PROFILE>>()
  const list = useRef<ScrollView>(null)
  const [verificationPlace, setVerificationPlace] = useState<number>()
  useEffect(() => {
    if (!params?.scrollToAgentVerification || verificationPlace === undefined) return
    list.current?.scrollTo({ y: verificationPlace, animated: true })
  }, [params, verificationPlace])

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderRightButton
          id="edit-profile-save"
          title={formatMessage({ id: 'common.save' })}
          titleStyle={{ color: colors.link }}
          disabled={!isChanged || isSaving}
          onPress={() => void save()}
        />
      )
    })
  })

  const { description, website, jobTitle, agency, webUser } = copy.profile
  const contact = webUser?.person?.contactInformation ?? {}
  const { user } = auth.data ?? {}
  const { countryCode = '', subscriberNumber = '' } = contact.mobile ?? {}

  const heading = (id: TextId) => (
    <Text role="heading" type={Text.types.SubHeading} style={{ paddingTop: 24 }}>
      {formatMessage({ id })}
    </Text>
  )
  const editable = (id: string, text: TextId, context: string | undefined, onPress: () => void, isAwaited = false) => (
    <ProfileItemView
      id={`profile-${id}`}
      title={formatMessage({ id: text })}
      context={context}
      hasEditableIndicator
      isIndicatorShowing={isAwaited}
      isClickable={!isSaving && !isAwaited}
      onPress={onPress}
    />
  )
  /** Renders a row whose text is edited on a separate screen. */
  const written = (
    id: string,
    text: TextId,
    value: string | undefined,
    onSavePressed: (value: string) => void,
    more?: Partial<EntryParams>
  ) => {
    const name = formatMessage({ id: text })
    const params = { headerTitle: name, firstValue: value, firstValueName: name, onSavePressed, ...more }
    return editable(id, text, value, () => navigation.navigate(EDIT_STREET_ADDRESS, params))
  }
  const fixed = (id: string, text: TextId, context: string | undefined) => (
    <ProfileItemView
      id={`profile-${id}`}
      title={formatMessage({ id: text })}
      context={context}
      contextPlaceholder="-"
    />
  )
  const addressSavePressed = (street1: string, street2?: string) => copy.updateStreet(street1, street2)
  const editStreet = () =>
    navigation.navigate(EDIT_STREET_ADDRESS, {
      headerTitle: formatMessage({ id: 'editprofile.street_address' }),
      firstValue: contact.street1,
      firstValueName: formatMessage({ id: 'editprofile.street_address1' }),
      secondValue: contact.street2,
      secondValueName: formatMessage({ id: 'editprofile.street_address2' }),
      onSavePressed: addressSavePressed
    })

  return (
    <ScrollView
      ref={list}
      style={styles.container}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
    >
      <ProfilePicture
        id="profile-picture"
        source={profile.profileData.photo?.[0]}
        profilePictureOnPress={changePhoto}
        isActivityIndicatorRunning={isUploading}
      />

      <View onLayout={({ nativeEvent }) => setVerificationPlace(nativeEvent.layout.y)}>
        <AgentVerificationSection />
      </View>

      {heading('editprofile.about')}
      {written('description', 'editprofile.description', description, copy.updateDescription, { isMultiline: true })}
      {written('job-title', 'editprofile.job_title', jobTitle, copy.updateJobTitle)}
      {editable('agency', 'editprofile.agency', agency?.name, chooseAgency, awaited === 'agency')}
      {written('website', 'editprofile.website', website, copy.updateWebsite, {
        keyboardType: 'url',
        faultOf: address => (isWebsite(address) ? undefined : formatMessage({ id: 'editprofile.website_wrong' }))
      })}

      {heading('editprofile.address')}
      {editable(
        'street',
        'editprofile.street_address',
        [contact.street1, contact.street2].filter(Boolean).join(', '),
        editStreet
      )}
      {written('city', 'editprofile.city', contact.city, copy.updateCity)}
      {editable('region', 'editprofile.region', regionName(contact.region), chooseRegion, awaited === 'region')}
      {written('postcode', 'editprofile.postcode', contact.postcode, copy.updatePostalCode, {
        keyboardType: 'number-pad'
      })}
      {written('fax', 'editprofile.fax', contact.fax?.subscriberNumber, copy.updateFax, { keyboardType: 'phone-pad' })}

      <PersonalInformationHeaderView />
      {fixed('name', 'editprofile.name', parseMultilanguageString(user?.fullName || user?.username, locale))}
      {fixed('email', 'editprofile.email', user?.email)}
      {fixed('mobile', 'editprofile.mobile', `${countryCode} ${subscriberNumber}`.trim())}
      {COUNTRY === Countries.Th && fixed('line', 'editprofile.line_id', contact.lineId)}
    </ScrollView>
  )
})

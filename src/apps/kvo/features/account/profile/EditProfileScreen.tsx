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
import { usePhotoChange } from './usePhotoChange'
import { useProfileForm } from './useProfileForm'
import { useRegionAndAgency } from './useRegionAndAgency'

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
  const { loadingField, chooseRegion, chooseAgency, regionName } = useRegionAndAgency(copy)
  usePreventLeave(isChanged, useLeaveDialog())

  // Each deep link sets new `params`, so the screen scrolls again even if it is already open.
  const { params } = useRoute<ScreenRoute<typeof EDIT_PROFILE>>()
  const list = useRef<ScrollView>(null)
  const [verificationY, setVerificationY] = useState<number>()
  useEffect(() => {
    if (!params?.scrollToAgentVerification || verificationY === undefined) return
    list.current?.scrollTo({ y: verificationY, animated: true })
  }, [params, verificationY])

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
  const editableRow = (
    id: string,
    text: TextId,
    context: string | undefined,
    onPress: () => void,
    isLoading = false
  ) => (
    <ProfileItemView
      id={`profile-${id}`}
      title={formatMessage({ id: text })}
      context={context}
      hasEditableIndicator
      isIndicatorShowing={isLoading}
      isClickable={!isSaving && !isLoading}
      onPress={onPress}
    />
  )
  /** Renders a row whose text is edited on a separate screen. */
  const textRow = (
    id: string,
    text: TextId,
    value: string | undefined,
    onSavePressed: (value: string) => void,
    more?: Partial<EntryParams>
  ) => {
    const name = formatMessage({ id: text })
    const params = { headerTitle: name, firstValue: value, firstValueName: name, onSavePressed, ...more }
    return editableRow(id, text, value, () => navigation.navigate(EDIT_STREET_ADDRESS, params))
  }
  const readOnlyRow = (id: string, text: TextId, context: string | undefined) => (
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

      <View onLayout={({ nativeEvent }) => setVerificationY(nativeEvent.layout.y)}>
        <AgentVerificationSection />
      </View>

      {heading('editprofile.about')}
      {textRow('description', 'editprofile.description', description, copy.updateDescription, { isMultiline: true })}
      {textRow('job-title', 'editprofile.job_title', jobTitle, copy.updateJobTitle)}
      {editableRow('agency', 'editprofile.agency', agency?.name, chooseAgency, loadingField === 'agency')}
      {textRow('website', 'editprofile.website', website, copy.updateWebsite, {
        keyboardType: 'url',
        validate: address => (isWebsite(address) ? undefined : formatMessage({ id: 'editprofile.website_wrong' }))
      })}

      {heading('editprofile.address')}
      {editableRow(
        'street',
        'editprofile.street_address',
        [contact.street1, contact.street2].filter(Boolean).join(', '),
        editStreet
      )}
      {textRow('city', 'editprofile.city', contact.city, copy.updateCity)}
      {editableRow('region', 'editprofile.region', regionName(contact.region), chooseRegion, loadingField === 'region')}
      {textRow('postcode', 'editprofile.postcode', contact.postcode, copy.updatePostalCode, {
        keyboardType: 'number-pad'
      })}
      {textRow('fax', 'editprofile.fax', contact.fax?.subscriberNumber, copy.updateFax, { keyboardType: 'phone-pad' })}

      <PersonalInformationHeaderView />
      {readOnlyRow('name', 'editprofile.name', parseMultilanguageString(user?.fullName || user?.username, locale))}
      {readOnlyRow('email', 'editprofile.email', user?.email)}
      {readOnlyRow('mobile', 'editprofile.mobile', `${countryCode} ${subscriberNumber}`.trim())}
      {COUNTRY === Countries.Th && readOnlyRow('line', 'editprofile.line_id', contact.lineId)}
    </ScrollView>
  )
})

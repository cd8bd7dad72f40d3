import { injectViewId } from '@platform/react/injectViewId'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { getCustomerCareEmail } from '../../../kit/support/contacts'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

/** Tells agents whom to contact about data that they can't change themselves. */
export function PersonalInformationHeaderView() {
  const { messageBoxStyles: themeStyles } = useTheme()
  const { formatMessage } = useLocalize()
  const email = getCustomerCareEmail() ?? ''
  return (
    <View {...injectViewId('profile-personal-information-container')} style={styles.section}>
      <Text id="profile-personal-information-section-title" role="heading" type={Text.types.SubHeading}>
        {formatMessage({ id: 'editprofile.personal_information' })}
      </Text>
      <View style={themeStyles.container}>
        <View style={themeStyles.row}>
          <IconDorvelle
            {...injectViewId('profile-personal-information-warning-icon')}
            name={IconDorvelle.icons.Warning1}
            style={themeStyles.icon}
          />
          <Text id="profile-personal-information-title" type={Text.types.ContextBold2} style={themeStyles.title}>
            {formatMessage({ id: 'editprofile.change_personal_information' })}
          </Text>
        </View>
        <Text id="profile-personal-information-description" type={Text.types.BodyRegular2} style={themeStyles.text}>
          {formatMessage({ id: 'editprofile.contact_customer_service_part' }, { email })}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ section: { rowGap: 12, paddingTop: 24 } })

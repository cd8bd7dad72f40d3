import { useNavigation, useRoute } from '@react-navigation/native'
import { ScrollView, StyleSheet } from 'react-native'
import { leadManagementHelpUrl } from '../../base/addresses/pageUrls'
import { type LEADS_INFO, MODAL_WEB_VIEW } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../base/navigation/Routes'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import { Line } from '../../kit/Line'
import { Touchable } from '../../kit/press/Touchable'
import { Text } from '../../kit/text/Text'
import { Colors, useTheme } from '../../kit/theme'

/** Explains one section of a lead, with a link to the help pages about leads. */
export function InfoScreen() {
  const { params } = useRoute<ScreenRoute<typeof LEADS_INFO>>()
  const navigation = useNavigation<ScreenNavigation>()
  const { genericInfoContentStyle: themeStyles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const { contentTitle, content, learnMoreUrl } = params

  const openHelp = () => {
    const uri = leadManagementHelpUrl(locale)
    if (uri) navigation.navigate(MODAL_WEB_VIEW, { uri, headerTitle: formatMessage({ id: 'common.learn.more' }) })
  }
  return (
    <ScrollView style={themeStyles.container} contentContainerStyle={themeStyles.content}>
      {contentTitle && (
        <Text role="heading" type={Text.types.BodyBold1} style={themeStyles.title}>
          {contentTitle}
        </Text>
      )}
      <Text type={Text.types.Caption} style={themeStyles.description}>
        {content}
      </Text>
      {learnMoreUrl && (
        <>
          <Line />
          <Touchable id="info-learn-more" role="link" style={styles.link} onPress={openHelp}>
            <Text style={styles.words}>{learnMoreUrl}</Text>
            <IconDorvelle name={IconDorvelle.icons.ChevronRight} color={Colors.cinnabar} />
          </Touchable>
        </>
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  words: { flex: 1, color: Colors.cinnabar }
})

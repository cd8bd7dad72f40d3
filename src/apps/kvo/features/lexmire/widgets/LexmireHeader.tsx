/*
 * Shows the product's title and subtitle with two icon buttons beside them. The first opens
 * Lexmire's start page through useOpenLinkWithToken, so the agent is signed in there. The second
 * opens the help collection as an ordinary outside link, without the token.
 */
import { openExternally } from '@platform/links/outsideLinks'
import { injectViewId } from '@platform/react/injectViewId'
import { OpenNewLinkOpenLinkBoxArrowFill } from '@vimble/icons/OpenNewLinkOpenLinkBoxArrowFill'
import { QuestionmarkFaqHelpQuestionaireOutline } from '@vimble/icons/QuestionmarkFaqHelpQuestionaireOutline'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { tarvishUrl } from '../../../base/addresses/pageUrls'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Touchable } from '../../../kit/press/Touchable'
import { Platform } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { useOpenLinkWithToken } from '../sign-in/useOpenLinkWithToken'

/** Header with the product's name, and links to its site and help. */
export const LexmireHeader = observer(() => {
  const { appState } = useStore()
  const { color, spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { openLinkWithToken } = useOpenLinkWithToken()
  // Both icons share this colour, so they look like a pair.
  const fill = color('icon/active/primary')

  // The locale is read on each press, so the help page follows a change of language. When
  // tarvishUrl gives no address for the locale, the press does nothing.
  const openHelp = () => {
    const help = tarvishUrl(appState.locale)
    if (help) void openExternally(`${help}/help-centre/collection/all-about-lexmire`)
  }
  // The icons have no visible text, so their aria-labels are what screen readers announce. Both
  // buttons are throttled, which keeps a quick double press from opening a page twice.
  return (
    <View {...injectViewId('lexmire-header')} style={[styles.row, { gap: spacing('x2') }]}>
      <View style={styles.titles}>
        <Text role="heading" style={[Platform.textFontPoppinsBold, { color: color('text/active/primary') }]}>
          {formatMessage({ id: 'lexmire.header_title' })}
        </Text>
        <Text typography="body/xs" numberOfLines={1}>
          {formatMessage({ id: 'lexmire.header_subtitle' })}
        </Text>
      </View>
      <Touchable
        id="lexmire-header-home"
        aria-label={formatMessage({ id: 'lexmire.open_home' })}
        withThrottle
        style={styles.icon}
        onPress={() => openLinkWithToken('/')}
      >
        <OpenNewLinkOpenLinkBoxArrowFill fill={fill} />
      </Touchable>
      <Touchable
        id="lexmire-header-help"
        aria-label={formatMessage({ id: 'lexmire.open_help' })}
        withThrottle
        style={styles.icon}
        onPress={openHelp}
      >
        <QuestionmarkFaqHelpQuestionaireOutline fill={fill} />
      </Touchable>
    </View>
  )
})

/**
 * The titles take the width that the two icon buttons leave over. The buttons have a fixed size
 * larger than their icons need, so that they are easy to hit.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  titles: { flex: 1 },
  icon: { alignItems: 'center', justifyContent: 'center', width: 40, height: 44 }
})

import { openExternally } from '@platform/links/outsideLinks'
import { webProps } from '@vimble/foundation/webProps'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { useId, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAppContext } from '../../base/app-context/AppContext'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { Touchable } from '../../kit/press/Touchable'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'

/** The bar below the sign-in screens that opens the privacy notice. */
export function PICS() {
  const { termsAndConditions, privacyPolicy } = useAppContext().urls
  const { bottom } = useSafeAreaInsets()
  const [isOpen, setOpen] = useState(false)
  const id = useId()
  const close = () => setOpen(false)
  return (
    <View style={[styles.bar, { height: HEIGHT + bottom }]}>
      <Touchable testID="pics-text-button" hitSlop={12} onPress={() => setOpen(true)}>
        <Text style={styles.barText}>{translate('pics_text')}</Text>
      </Touchable>
      <ModalWindow
        animationType="fade"
        visible={isOpen}
        onRequestClose={close}
        {...webProps({ 'aria-labelledby': id })}
      >
        <View style={styles.backdrop}>
          <View style={styles.dialog}>
            <ScrollView bounces={false}>
              <Text nativeID={id} style={styles.sentence}>
                {translate('term_and_privacy_text_start')}
                <Text
                  role="link"
                  testID="pics-tnc-cta-label"
                  style={styles.link}
                  onPress={() => openExternally(termsAndConditions)}
                >
                  {translate('term_of_use_link_text')}
                </Text>
                {` ${translate('and')} `}
                <Text
                  role="link"
                  testID="pics-privacy-policy-cta-label"
                  style={styles.link}
                  onPress={() => openExternally(privacyPolicy)}
                >
                  {translate('privacy_policy_link_text')}
                </Text>
                {translate('term_and_privacy_text_end')}
              </Text>
            </ScrollView>
            <Button.Contained testID="information-ok-button" title={translate('ok')} onPress={close} />
          </View>
        </View>
      </ModalWindow>
    </View>
  )
}

const HEIGHT = 24

const styles = StyleSheet.create({
  bar: { alignItems: 'center', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.darkDivider },
  barText: { ...Fonts.weight300_12, lineHeight: HEIGHT - 1, color: Colors.text02 },
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.75)'
  },
  dialog: {
    width: '100%',
    maxWidth: 400,
    maxHeight: '100%',
    gap: 24,
    padding: 24,
    borderRadius: 8,
    backgroundColor: Colors.white
  },
  sentence: { ...Fonts.weight300_16, lineHeight: 24, color: Colors.text },
  link: { ...Fonts.weight500_16, color: Colors.primaryBrandingColor, textDecorationLine: 'underline' }
})

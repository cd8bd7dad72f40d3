import { clipboard } from '@platform/device/clipboard'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { BottomModalView } from '../../kit/bottom-sheet/BottomModalView'
import { type GlyphName, IconDorvelle } from '../../kit/icons/IconDorvelle'
import { Loader } from '../../kit/Loader'
import { Touchable } from '../../kit/press/Touchable'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'
import { renderBackdrop } from './renderBackdrop'
import { useContacts } from './useContacts'

interface AccountManagerInfoModalProps {
  isVisible: boolean
  onClosePress: () => void
  onBackButtonPress?: () => void
  onDismiss?: () => void
}

const TOAST_TIME = 2000

/** The agent's account manager, with contact details. */
export function AccountManagerInfoModal({ isVisible, ...handlers }: AccountManagerInfoModalProps) {
  const { formatMessage } = useLocalize()
  const contacts = useContacts(isVisible)
  const [copies, setCopies] = useState(0)
  const [isToastShown, setToastShown] = useState(false)
  useEffect(() => {
    if (!copies) return
    setToastShown(true)
    const timer = setTimeout(() => setToastShown(false), TOAST_TIME)
    return () => clearTimeout(timer)
  }, [copies])

  const copy = (detail: string) => void clipboard.write(detail).then(() => setCopies(count => count + 1))
  return (
    <BottomModalView
      id="account-manager"
      title={formatMessage({ id: 'account_manager.title' })}
      isVisible={isVisible}
      customAbsoluteOverlay={renderBackdrop(isToastShown, formatMessage({ id: 'account_manager.copied' }))()}
      {...handlers}
    >
      {contacts ? (
        <>
          <Text id="account-manager-name" type={Text.types.BodyBold1}>
            {contacts.name ?? formatMessage({ id: 'account_manager.customer_care' })}
          </Text>
          <Detail id="account-manager-phone" icon={IconDorvelle.icons.Phone} text={contacts.mobile} onCopy={copy} />
          <Detail id="account-manager-email" icon={IconDorvelle.icons.Mail} text={contacts.email} onCopy={copy} />
        </>
      ) : (
        <Loader />
      )}
    </BottomModalView>
  )
}

interface DetailProps {
  id: string
  icon: GlyphName
  text: string | null | undefined
  onCopy: (text: string) => void
}

function Detail({ id, icon, text, onCopy }: DetailProps) {
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  if (!text) return null
  return (
    <View style={styles.row}>
      <IconDorvelle name={icon} color={colors.textSecondary} style={styles.icon} />
      <Text id={id} selectable style={styles.detail}>
        {text}
      </Text>
      <Touchable
        id={`${id}-copy`}
        accessibilityLabel={formatMessage({ id: 'account_manager.copy_detail' }, { detail: text })}
        style={styles.button}
        onPress={() => onCopy(text)}
      >
        <Text type={Text.types.Button3} style={{ color: colors.link }}>
          {formatMessage({ id: 'account_manager.copy' })}
        </Text>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 48 },
  icon: { fontSize: 20 },
  // Lets a long address wrap.
  detail: { flex: 1, minWidth: 0 },
  button: { minWidth: 48, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' }
})

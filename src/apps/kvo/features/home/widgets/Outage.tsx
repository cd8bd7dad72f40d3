import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Button } from '../../../kit/button/Button'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { canOpenLink, openCTA } from '../../../kit/links/openCTA'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { HtmlText } from './HtmlText'
import { ctaId, type WidgetRecord } from './WidgetRecord'

interface OutageProps extends WidgetRecord<{ message: string; cta: string }> {
  onContactUsPress?: () => void
  onDismissPress?: () => void
}

/** Message about a current outage. */
export function Outage({ id = '', data, onContactUsPress, onDismissPress }: OutageProps) {
  const { homeWidget, outageStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { dashboard } = useStore()
  const { cta, message } = data ?? {}
  const contactUs = formatMessage({ id: 'outage.btn.contact.us' })

  const contact = () => {
    openCTA(cta ?? undefined, contactUs)
    dashboard.onDismissWidget(id)
    onContactUsPress?.()
  }
  const dismiss = () => (onDismissPress ? onDismissPress() : dashboard.onDismissWidget(id))
  return (
    <View {...injectViewId(id)} style={[styles.container, homeWidget.margins]}>
      <View style={styles.row}>
        <IconDorvelle name={IconDorvelle.icons.Warning} style={styles.icon} />
        <View style={{ flex: 1 }}>
          <HtmlText html={`<div>${message ?? ''}</div>`} />
        </View>
      </View>
      <View style={[styles.row, { flexWrap: 'wrap', gap: 8, marginTop: 12 }]}>
        {canOpenLink(cta) && (
          <Button
            id={ctaId(id, '.contact')}
            type={Button.types.Bordered}
            title={{ name: contactUs }}
            onPress={contact}
          />
        )}
        <Button
          id={ctaId(id, '.dismiss')}
          type={Button.types.Textonly}
          title={{ name: formatMessage({ id: 'outage.btn.dismiss' }) }}
          onPress={dismiss}
        />
      </View>
    </View>
  )
}

import { openExternally } from '@platform/links/outsideLinks'
import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Button } from '../../../kit/button/Button'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { ctaId, type WidgetRecord } from './WidgetRecord'

/** Reminds the agent to pay an invoice. */
export function PendingPayment({ id, data }: WidgetRecord<{ message: string; cta: string }>) {
  const { homeWidget, pendingPayment: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const cta = data?.cta
  return (
    <View {...injectViewId(id)} style={[styles.container, homeWidget.margins]}>
      <Text style={styles.title}>{data?.message}</Text>
      {cta ? (
        <Button
          id={ctaId(id)}
          type={Button.types.Bordered}
          title={{ name: formatMessage({ id: 'common.view' }) }}
          iconRight={{ name: IconDorvelle.icons.ChevronRight }}
          style={homeWidget.button}
          onPress={() => void openExternally(cta)}
        />
      ) : null}
    </View>
  )
}

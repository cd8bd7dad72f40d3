import { injectViewId } from '@platform/react/injectViewId'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { InsightType } from '../../../base/constants/insightType'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { HeaderLeft } from '../../../kit/insights/HeaderLeft'
import { useStore } from '../../../stores/StoreProvider'

interface UnitInsightHeaderProps {
  title?: string
  subtitle?: string
  /** Replaces the back button. */
  iconButton?: ReactNode
  children?: ReactNode
  titleStyle?: StyleProp<TextStyle>
}

export const UnitInsightHeader = observer(
  ({ title, subtitle, iconButton, children, titleStyle }: UnitInsightHeaderProps) => {
    const { insightType } = useStore().unitInsightsData
    const { formatMessage } = useLocalize()
    const { spacing } = useVimble()
    const { top } = useSafeAreaInsets()
    const defaultTitle =
      insightType === InsightType.Project ? 'project_insights.screen_title' : 'unit_insights.screen_title'
    return (
      <Surface
        {...injectViewId('unit-insight-header')}
        backgroundColor="fill/neutral/secondary"
        style={[styles.bar, { paddingTop: top + spacing('x2'), padding: spacing('x2'), gap: spacing('x2') }]}
      >
        {iconButton ?? <HeaderLeft />}
        <View style={styles.texts}>
          <Text
            {...injectViewId('unit-insight-header-title')}
            role="heading"
            typography="title/xs"
            numberOfLines={1}
            style={titleStyle}
          >
            {title ?? formatMessage({ id: defaultTitle })}
          </Text>
          {subtitle ? (
            <Text {...injectViewId('unit-insight-header-subtitle')} typography="caption/xs" numberOfLines={1}>
              {subtitle}
            </Text>
          ) : null}
        </View>
        {children}
      </Surface>
    )
  }
)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 }
})

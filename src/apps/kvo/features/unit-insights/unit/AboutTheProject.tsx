import { injectViewId } from '@platform/react/injectViewId'
import type { Glyph } from '@vimble/icon/Glyph'
import { useVimble } from '@vimble/packages/kelvaro'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Card } from '../cards/Card'
import { CardBackgroundType } from '../cards/CardBackgroundType'
import { IconRow } from '../page/IconRow'

export interface AboutItem {
  id: string
  icon: Glyph
  text: string
}

const config = { background: CardBackgroundType.White, showBorder: false, showDivider: false, showFeedback: false }

export function AboutTheProject({ infoItems }: { infoItems: readonly AboutItem[] }) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  return (
    <Card header={{ title: formatMessage({ id: 'unit_insights.about_project.title' }) }} config={config}>
      <View {...injectViewId('about-project-info-container')} style={{ gap: spacing('x3') }}>
        {infoItems.map(({ id, icon, text }) => (
          <IconRow key={id} items={{ icon, primaryText: text }} />
        ))}
      </View>
    </Card>
  )
}

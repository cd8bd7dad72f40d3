import { useNavigation } from '@react-navigation/native'
import { late } from '@vimble/foundation/late'
import type { ComponentType } from 'react'
import type { TextId } from '../base/texts/Texts'
import { translate } from '../base/texts/translate'
import { Header } from './header/Header'
import { LateSection } from './progress/LateSection'
import { RootView } from './RootView'

/** Creates a screen whose script loads when it is first opened. Until then, it shows a header with a back button. */
export const lateScreen = <P extends object>(title: TextId, fetchScript: () => Promise<ComponentType<P>>) =>
  late(fetchScript, () => (
    <RootView>
      <Header navigation={useNavigation()} title={translate(title)} />
      <LateSection />
    </RootView>
  ))

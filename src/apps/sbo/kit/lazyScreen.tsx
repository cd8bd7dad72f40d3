import { useNavigation } from '@react-navigation/native'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import type { ComponentType } from 'react'
import type { TextId } from '../base/texts/Texts'
import { translate } from '../base/texts/translate'
import { Header } from './header/Header'
import { SectionPlaceholder } from './progress/SectionPlaceholder'
import { RootView } from './RootView'

/** Creates a screen whose script loads when it is first opened. Until then, it shows a header with a back button. */
export const lazyScreen = <P extends object>(title: TextId, fetchScript: () => Promise<ComponentType<P>>) =>
  lazyComponent(fetchScript, () => (
    <RootView>
      <Header navigation={useNavigation()} title={translate(title)} />
      <SectionPlaceholder />
    </RootView>
  ))

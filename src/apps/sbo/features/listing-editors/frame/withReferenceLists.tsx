import { useNavigation } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { useScreenData } from '../../../base/requests/useScreenData'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'
import { ScreenDataView } from '../../../kit/ScreenDataView'
import { useStudio } from '../../../stores/studio/useStudio'

function WaitForLists({ title }: { title: TextId }) {
  const lists = useScreenData(useStudio().readLists)
  return (
    <RootView>
      <Header navigation={useNavigation()} title={translate(title)} />
      <ScreenDataView screenData={lists}>{() => null}</ScreenDataView>
    </RootView>
  )
}

/** Wraps a step, so that it waits for the reference lists if they weren't loaded at start-up. */
export const withReferenceLists = (title: TextId, Step: ComponentType) => () =>
  useStudio().appData ? <Step /> : <WaitForLists title={title} />

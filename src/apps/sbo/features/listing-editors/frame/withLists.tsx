import { useNavigation } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { useAnswer } from '../../../base/requests/useAnswer'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import { AnswerView } from '../../../kit/AnswerView'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'
import { useStudio } from '../../../stores/studio/useStudio'

function WaitForLists({ title }: { title: TextId }) {
  const answer = useAnswer(useStudio().readLists)
  return (
    <RootView>
      <Header navigation={useNavigation()} title={translate(title)} />
      <AnswerView answer={answer}>{() => null}</AnswerView>
    </RootView>
  )
}

/** Wraps a step, which then waits for the reference lists if they weren't loaded at start-up. */
export const withLists = (title: TextId, Step: ComponentType) => () =>
  useStudio().appData ? <Step /> : <WaitForLists title={title} />

import type { Result } from '@core/results/Result'
import { type Atom, useAtomValue } from 'jotai'
import { type ComponentType, isValidElement, type PropsWithChildren, type ReactElement } from 'react'
import { failureReason } from './failureReason'
import { ResultFailure, type ResultFailureProps } from './ResultFailure'
import { ResultLoadingIndicator } from './ResultLoadingIndicator'

type Part = ReactElement | ComponentType

interface ResultLoaderProps {
  atom: Atom<Result<unknown>>
  onRetry?: () => void
  /** Shown above the loading and failure views, but not above the content. */
  HeaderComponent?: Part
  LoadingComponent?: Part
  FailureComponent?: ComponentType<ResultFailureProps>
  /** Returns a message for a failure that doesn't contain one itself. */
  extraErrorReason?: (exception: unknown) => string | undefined
}

function renderPart(part?: Part) {
  if (!part || isValidElement(part)) return part
  const Component = part as ComponentType
  return <Component />
}

/** Shows the state of a result: the loading view, the failure view or, after a success, the children. */
export function ResultLoader({
  atom,
  onRetry,
  HeaderComponent,
  LoadingComponent = ResultLoadingIndicator,
  FailureComponent = ResultFailure,
  extraErrorReason,
  children
}: PropsWithChildren<ResultLoaderProps>) {
  const result = useAtomValue(atom)

  if (result.status === 'loading') {
    return (
      <>
        {renderPart(HeaderComponent)}
        {renderPart(LoadingComponent)}
      </>
    )
  }
  if (result.status === 'failure') {
    const { exception } = result
    return (
      <>
        {renderPart(HeaderComponent)}
        <FailureComponent
          exception={exception}
          reason={failureReason(exception, extraErrorReason)}
          retry={() => onRetry?.()}
        />
      </>
    )
  }
  return children
}

import type { ReactNode } from 'react'
import { ApolloHelper } from '../base/errors/ApolloHelper'
import { VerifyAccountExpired } from '../base/errors/VerifyAccountExpired'
import type { ScreenData } from '../base/requests/useScreenData'
import { translate } from '../base/texts/translate'
import { ErrorView } from './message/ErrorView'
import { ExpiredAccount } from './message/ExpiredAccount'
import { LoadingSection } from './progress/LoadingSection'

interface ScreenDataViewProps<T> {
  screenData: ScreenData<T>
  children: (data: T) => ReactNode
}

/** Renders the data of `useScreenData`, or its loading or error state. */
export function ScreenDataView<T>({
  screenData: { data, error, isLoading, reload },
  children
}: ScreenDataViewProps<T>) {
  if (data !== undefined) return children(data)
  if (isLoading) return <LoadingSection />
  if (VerifyAccountExpired(error)) return <ExpiredAccount />
  return (
    <ErrorView
      description={ApolloHelper.getErrorMessage(error)}
      actionLabel={translate('try_again')}
      action={() => void reload()}
    />
  )
}

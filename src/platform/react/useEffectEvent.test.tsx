import { render } from '@testing-library/react-native'
import { memo, useEffect } from 'react'
import { useEffectEvent } from './useEffectEvent'

interface ReporterProps {
  turn: number
  name: string
  report: (what: string) => void
}

const Reporter = memo(({ turn, name, report }: ReporterProps) => {
  const reportTurn = useEffectEvent((own: number) => report(`${own} ${name}`))
  useEffect(() => reportTurn(turn), [turn])
  return null
})

test('effects of memoized components see the newest values', () => {
  const reports: string[] = []
  const report = (what: string) => void reports.push(what)
  const { rerender } = render(<Reporter turn={1} name="Grace" report={report} />)
  rerender(<Reporter turn={1} name="Somchai" report={report} />)
  rerender(<Reporter turn={2} name="Farah" report={report} />)
  expect(reports).toEqual(['1 Grace', '2 Farah'])
})

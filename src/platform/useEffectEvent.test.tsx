import { render } from '@testing-library/react-native'
import { memo, useEffect } from 'react'
import { useEffectEvent } from './useEffectEvent'

interface ReporterProps {
  turn: number
  name: string
  report: (what: string) => void
}

const Reporter = memo(({ turn, name, report }: ReporterProps) => {
  const tell = useEffectEvent((own: number) => report(`${own} ${name}`))
  useEffect(() => tell(turn), [turn])
  return null
})

test('effects of memoized components see the newest values', () => {
  const seen: string[] = []
  const report = (what: string) => void seen.push(what)
  const { rerender } = render(<Reporter turn={1} name="Grace" report={report} />)
  rerender(<Reporter turn={1} name="Somchai" report={report} />)
  rerender(<Reporter turn={2} name="Farah" report={report} />)
  expect(seen).toEqual(['1 Grace', '2 Farah'])
})

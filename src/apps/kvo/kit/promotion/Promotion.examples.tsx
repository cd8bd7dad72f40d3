import { examples } from '@vimble/catalogue/Examples'
import { Sample } from '../examples/Sample'
import { PromoteChartBar } from './PromoteChartBar'

const dayFromNow = (days: number) => {
  const date = new Date()
  date.setDate(date.getDate() + days)
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(part => String(part).padStart(2, '0')).join('-')
}
const results = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ daySequenceNumber: index + 1, value: (index * 7) % 11 }))

export default examples('Kit: promotion', { kelvaro: { PromoteChartBar } }, ({ PromoteChartBar }) => ({
  'A month, half over': (
    <Sample>
      <PromoteChartBar data={results(16)} thresholdValue={8} startDate={dayFromNow(-15)} endDate={dayFromNow(14)} />
    </Sample>
  ),
  'A week below its line': (
    <Sample locale="th">
      <PromoteChartBar data={results(3)} thresholdValue={20} startDate={dayFromNow(-2)} endDate={dayFromNow(4)} />
    </Sample>
  ),
  'Three months': (
    <Sample>
      <PromoteChartBar data={results(91)} thresholdValue={5} startDate={dayFromNow(-90)} endDate={dayFromNow(0)} />
    </Sample>
  ),
  'Without results': (
    <Sample>
      <PromoteChartBar noData="No results yet" startDate={dayFromNow(0)} endDate={dayFromNow(7)} />
    </Sample>
  )
}))

/*
 * Lists the gains of one property group under a heading with the project's name. Agents without
 * the module also get blurred rows at the end, which hint at a longer list.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { HEGRecord } from '../sign-in/documents'
import { HEGWidgetTabsContentItem } from './HEGWidgetTabsContentItem'

interface HEGWidgetTabsContentProps {
  name: string
  isSubscribed: boolean
  /** Property type, such as "CONDO". */
  type: string
  records: HEGRecord[]
}

export function HEGWidgetTabsContent({ name, isSubscribed, type, records }: HEGWidgetTabsContentProps) {
  const { formatMessage } = useLocalize()

  // A floor range wins over the address: "01-05" is shown as "01 to 05". Otherwise, a
  // condominium's "8 Example Road #01-02" is cut to "#01-02", and an address without spaces stays
  // whole, since lastIndexOf gives -1 and the cut starts at 0.
  const nameOf = ({ floorRange, address = '' }: HEGRecord) => {
    if (floorRange) return formatMessage({ id: 'lexmire.floor' }, { floor: floorRange.replace('-', ' to ') })
    // Units of a condominium have the same address, except for the last word.
    return type === 'CONDO' ? address.slice(address.lastIndexOf(' ') + 1) : address
  }
  // The blurred rows repeat the first two records, so the key includes isReadable to tell "0-true"
  // from "0-false".
  const rowOf = (record: HEGRecord, index: number, isReadable: boolean) => (
    <HEGWidgetTabsContentItem
      key={`${index}-${isReadable}`}
      name={nameOf(record)}
      isSubscribed={isReadable}
      value={record.annualizedGrowthPsf}
    />
  )
  return (
    <View {...injectViewId('lexmire-heg-widget-tabs-content')}>
      <Text typography="label/s">{formatMessage({ id: 'lexmire.top_gains_from' }, { name })}</Text>
      {records.map((record, index) => rowOf(record, index, true))}
      {!isSubscribed && records.slice(0, 2).map((record, index) => rowOf(record, index, false))}
    </View>
  )
}

import { memo } from 'react'
import { MarkedText } from '../../../kit/text/MarkedText'
import type { FoundEnquirer } from '../../../stores/leads/Lead'
import { Highlighted, HighlightedPhoneNumber } from './Highlighted'
import { createRegexEmail } from './patterns'
import { Line, ResultRow, Title } from './ResultRow'

export interface ResultProps<Item> {
  item?: Item | null
  /** The search text. */
  value?: string
  /** Missing if the item can't be selected. */
  onPress?: () => void
  testIdPrefix: string
}

/** A search result for an enquirer. */
export const EnquirerItem = memo(({ item, value = '', onPress, testIdPrefix }: ResultProps<FoundEnquirer>) => {
  if (!item) return null
  const { email, mobile, name } = item
  const phone = mobile && <HighlightedPhoneNumber value={value} phone={mobile} />
  return (
    <ResultRow onPress={onPress} testIdPrefix={testIdPrefix}>
      <Title testID={`${testIdPrefix}-title-label`}>
        {email ? (
          <MarkedText text={email} pattern={createRegexEmail(value)} />
        ) : (
          phone || (name ?? 'Name not available')
        )}
      </Title>
      <Line
        testID={`${testIdPrefix}-description-label`}
        parts={[phone || 'N/A', name ? <Highlighted key="name" value={value} text={name} /> : 'N/A']}
      />
    </ResultRow>
  )
})

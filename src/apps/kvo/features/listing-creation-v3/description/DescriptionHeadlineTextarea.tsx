import type { FieldProps } from '../tables/FieldConfig'
import { HEADLINE_MAX_LENGTH } from '../tables/singapore/description'
import { ContentInfoHelper, ContentStatus } from './ContentInfoHelper'
import { Textarea } from './Textarea'

const getStatus = (length: number) =>
  length > HEADLINE_MAX_LENGTH ? ContentStatus.Error : length > 0 ? ContentStatus.Success : ContentStatus.Ok

export const DescriptionHeadlineTextarea = ({ data }: FieldProps) => (
  <Textarea data={data} minHeight={84}>
    {({ length }) => (
      <ContentInfoHelper getStatus={() => getStatus(length)} length={HEADLINE_MAX_LENGTH} currentLength={length} />
    )}
  </Textarea>
)

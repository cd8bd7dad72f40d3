import { MediaModeratingApi } from '../datascience-ruvane/MediaModeratingApi'
import type { DescribeOperations } from './Operations'

export const datascienceRuvane: DescribeOperations = ({ get }) => {
  const moderation = get(MediaModeratingApi)
  const form = new FormData()
  form.append('file', new Blob(['...']), 'view.jpg')
  return {
    address: 'datascience-ruvane',
    operations: [
      [() => moderation.moderateImageFile(form), 'POST agent-background/file', { file: '(file)' }],
      [() => moderation.moderateDocument(form), 'POST process-pdf/file', { file: '(file)' }]
    ]
  }
}

import { examples } from '@vimble/catalogue/Examples'
import film from '@vimble/video/sample.mp4'
import { useState } from 'react'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Button } from '../button/Button'
import { Sample } from '../examples/Sample'
import { Input } from '../input/Input'
import { Text } from '../text/Text'
import { Video } from './Video'
import { type EmbedValidation, validateEmbeddedHtml } from './validateEmbeddedHtml'

function Link() {
  const { formatMessage } = useLocalize()
  const [link, setLink] = useState('')
  const [{ response, url }, setResult] = useState<EmbedValidation>({ response: { status: false, message: '' } })
  const check = async () =>
    setResult(await validateEmbeddedHtml(link, formatMessage, { expandTiktok: async () => undefined }))
  return (
    <>
      <Input label="Link" value={link} onChangeText={setLink} error={response.message} />
      <Button title={{ name: 'Check' }} onPress={check} />
      <Text>{response.status ? url : ''}</Text>
    </>
  )
}

export default examples('Kit: video', { kelvaro: { Video } }, () => ({
  'A video file': (
    <Sample>
      <Video source={film} muted aria-label="A house on wheels" style={{ height: 200, borderRadius: 8 }} />
    </Sample>
  ),
  'A link to embed': (
    <Sample>
      <Link />
    </Sample>
  ),
  'A link to embed, in Thai': (
    <Sample locale="th">
      <Link />
    </Sample>
  )
}))

import { useAtom, useAtomValue } from 'jotai'
import { CountedField } from '../../parts/CountedField'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { PostTypes } from '../PostTypes'
import { PostDocument } from './PostDocument'
import { PostPicture } from './PostPicture'
import {
  DESCRIPTION_MAX_LENGTH,
  postDescriptionAtom,
  postFormAtom,
  postTitleAtom,
  TITLE_MAX_LENGTH
} from './postFormAtoms'

/** Fields for the post's file, title and description. */
export function PostInfoForm() {
  const t = useAgentsTranslation()
  const { postType } = useAtomValue(postFormAtom)
  const [title, setTitle] = useAtom(postTitleAtom)
  const [description, setDescription] = useAtom(postDescriptionAtom)
  return (
    <>
      {postType === PostTypes.Document ? <PostDocument /> : <PostPicture />}
      <CountedField
        testID="post-title-input"
        title={t('post_title')}
        placeholder={t('post_title_placeholder')}
        maxLength={TITLE_MAX_LENGTH}
        value={title}
        onChangeText={setTitle}
      />
      <CountedField
        testID="post-description-input"
        title={t('post_description')}
        maxLength={DESCRIPTION_MAX_LENGTH}
        multiline
        value={description}
        onChangeText={setDescription}
      />
    </>
  )
}

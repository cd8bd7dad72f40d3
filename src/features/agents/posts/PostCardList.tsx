import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { CardRow } from '../parts/CardRow'
import { getDomain } from '../parts/links/getDomain'
import { DefaultPost } from './DefaultPost'
import { PostCard } from './PostCard'

interface PostCardItem {
  id?: string
  title: string
  description?: string
  link?: string
  image?: string
  /** URL of a document, which can't be shown as an image. */
  embedUrl?: string
}

interface PostCardListProps {
  data: readonly PostCardItem[]
  onPress?: (postId: string) => void
}

export const PostCardList = memo(function PostCardList({ data, onPress }: PostCardListProps) {
  return (
    <CardRow
      testID="post-card-list"
      items={data}
      renderItem={({ id = '', link = '', image, embedUrl, ...item }) => (
        <PostCard
          {...item}
          testID={`post-card-${id}`}
          link={getDomain(link ?? '')}
          image={embedUrl ? undefined : image}
          FallbackImage={DefaultPost}
          style={styles.card}
          onPress={onPress && (() => onPress(id))}
        />
      )}
    />
  )
})

const styles = StyleSheet.create({ card: { minHeight: 260 } })

import { useIsFocused } from '@react-navigation/native'
import { useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue } from 'jotai'
import { type Ref, useCallback, useEffect, useRef, useState } from 'react'
import type { View } from 'react-native'
import { PageSection } from '../frame/PageSection'
import { hasScreen } from '../navigation/lazyScreens'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { useProfileEvents } from '../useProfileEvents'
import { PostCardList } from './PostCardList'
import { PostTypeModal } from './PostTypeModal'
import { isPostsLockedAtom, postsAtom } from './postsAtoms'

/** Maximum number of posts that the service accepts. */
const maxPosts = 10

interface PostsDetailsProps {
  ref?: Ref<View>
  /** Called when the agent is back after writing a post. */
  onNewPost: () => void
}

/** The agent's posts, with a button to add one. */
export function PostsDetails({ ref, onNewPost }: PostsDetailsProps) {
  const t = useAgentsTranslation()
  const { color } = useVimble()
  const report = useProfileEvents()
  const navigation = useAgentsNavigation()
  const posts = useAtomValue(postsAtom)
  const isLocked = useAtomValue(isPostsLockedAtom)
  const [isChoosing, setChoosing] = useState(false)
  const title = t('posts_details_section_title')
  const isFocused = useIsFocused()
  const countBefore = useRef(posts.length)
  // biome-ignore lint/correctness/useExhaustiveDependencies: only posts added on another screen are the agent's own new ones
  useEffect(() => {
    if (isFocused && posts.length > countBefore.current) onNewPost()
    countBefore.current = posts.length
  }, [isFocused])
  const isFull = posts.length >= maxPosts

  const open = useCallback(
    (postId: string) => {
      if (postId) navigation.navigate(Screen.Post, { postId })
    },
    [navigation]
  )
  const add = () => {
    if (isLocked) return navigation.navigate(Screen.PackUpgrade, { feature: title })
    setChoosing(true)
    report('click_create_post')
  }
  const canAdd = hasScreen(isLocked ? Screen.PackUpgrade : Screen.CreatePost)
  if (posts.length === 0 && !canAdd) return null

  return (
    <PageSection
      ref={ref}
      testID="posts-details"
      title={title}
      showDivider
      editBtnProps={
        canAdd
          ? {
              testID: 'posts-add-button',
              // Always show the button for adding a post, because posts are edited on their own screen.
              isEmpty: true,
              isLocked,
              onPress: add,
              ...(isFull && {
                title: `${posts.length}/${maxPosts}`,
                titleStyle: { color: color('text/active/secondary') },
                disabled: true
              })
            }
          : undefined
      }
    >
      {posts.length > 0 && <PostCardList data={posts} onPress={open} />}
      <PostTypeModal
        isVisible={isChoosing}
        onClose={() => setChoosing(false)}
        onCreatePost={post => navigation.navigate(Screen.CreatePost, post)}
      />
    </PageSection>
  )
}

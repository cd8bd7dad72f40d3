import { useVimble } from '@vimble/packages/agent-profile'
import { View } from 'react-native'
import { BaseCard, type BaseCardProps } from '../parts/BaseCard'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

interface PostCardProps extends Omit<BaseCardProps, 'children'> {
  title: string
  description?: string
  /** Domain of the linked page. */
  link?: string
}

export function PostCard({ title, description, link, ...rest }: PostCardProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  return (
    <BaseCard imageAlt={t('post_image', { title })} {...rest}>
      <BaseCard.Body>
        <BaseCard.Title testID="post-title" numberOfLines={2}>
          {title}
        </BaseCard.Title>
        <View testID="post-content">
          {link ? <BaseCard.Description testID="post-link">{link}</BaseCard.Description> : null}
          {description ? (
            <BaseCard.Description testID="post-description" style={{ marginTop: spacing('x1') }}>
              {description}
            </BaseCard.Description>
          ) : null}
        </View>
      </BaseCard.Body>
    </BaseCard>
  )
}

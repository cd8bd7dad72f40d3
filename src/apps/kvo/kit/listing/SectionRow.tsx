import { injectViewId } from '@platform/react/injectViewId'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { LISTING_CARD_ACTIVE_OPACITY } from '../../base/constants/listingCard'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { TextId } from '../../base/texts/Texts'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable, type TouchableProps } from '../press/Touchable'
import { boldPassages } from '../text/passages'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

export interface SectionRowProps {
  id?: string
  title?: string
  /** Text between `<b>` and `</b>` is bold. */
  descriptionMessageId?: TextId | ''
  descriptionMessageParams?: Record<string, string | number>
  renderLeftContent?: () => ReactNode
  rightArrow?: boolean
  onPress?: TouchableProps['onPress']
}

/** Row of an expanded listing card. */
export function SectionRow({
  id,
  title,
  descriptionMessageId,
  descriptionMessageParams,
  renderLeftContent,
  rightArrow = true,
  onPress
}: SectionRowProps) {
  const { sectionRow: styles } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <>
      <View style={styles.separator} />
      <Touchable
        id={id && `${id}-touchable-container`}
        activeOpacity={LISTING_CARD_ACTIVE_OPACITY}
        style={styles.container}
        onPress={onPress}
      >
        {renderLeftContent?.()}
        <View style={styles.textContainer}>
          <Text type={Text.types.BodyRegular3}>{title}</Text>
          {descriptionMessageId ? (
            <Text type={Text.types.Caption} isParsedText parsedTextProps={{ parse: [boldPassages(styles.bold)] }}>
              {formatMessage({ id: descriptionMessageId }, descriptionMessageParams)}
            </Text>
          ) : null}
        </View>
        {rightArrow && (
          <IconDorvelle
            name={IconDorvelle.icons.ArrowRight}
            style={styles.arrow}
            {...injectViewId(id && `${id}-arrow`)}
          />
        )}
      </Touchable>
    </>
  )
}

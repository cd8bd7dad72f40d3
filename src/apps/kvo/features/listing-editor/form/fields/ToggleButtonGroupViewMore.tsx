import { useState } from 'react'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { Touchable } from '../../../../kit/press/Touchable'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { FieldFrame } from '../FieldFrame'
import type { FieldProps } from '../FieldProps'
import { ToggleButtonGroup } from './ToggleButtonGroup'

/** Chips that are collapsed at first, because they would fill the screen. */
export function ToggleButtonGroupViewMore(props: FieldProps) {
  const { formatMessage } = useLocalize()
  const { toggleButtonGroup: styles } = useTheme()
  const [isExpanded, setExpanded] = useState(false)
  return (
    <FieldFrame fieldProps={props} infoText="" error="">
      {isExpanded && <ToggleButtonGroup {...props} showTitle={false} withBottomMargin={false} />}
      <Touchable aria-expanded={isExpanded} hitSlop={12} style={styles.fold} onPress={() => setExpanded(!isExpanded)}>
        <Text type={Text.types.BodyBold2} style={styles.activeTitle}>
          {formatMessage({ id: isExpanded ? 'edit_listings.view_less' : 'edit_listings.view_more' })}
        </Text>
      </Touchable>
    </FieldFrame>
  )
}

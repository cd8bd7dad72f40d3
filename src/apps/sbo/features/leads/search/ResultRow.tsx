import { Fragment, type PropsWithChildren, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

interface ResultRowProps {
  /** Without a handler, the row can't be pressed. */
  onPress?: () => void
  testIdPrefix: string
}

/** A search result. The whole row can be pressed. */
export const ResultRow = ({ onPress, testIdPrefix, children }: PropsWithChildren<ResultRowProps>) => (
  <Touchable
    testID={`${testIdPrefix}-button`}
    activeOpacity={0.6}
    disabled={!onPress}
    onPress={onPress}
    style={styles.row}
  >
    {children}
  </Touchable>
)

export const Title = ({ testID, children }: PropsWithChildren<{ testID: string }>) => (
  <Text testID={testID} numberOfLines={1} style={styles.title}>
    {children}
  </Text>
)

/** A line of texts, separated by dots. */
export const Line = ({ testID, parts }: { testID: string; parts: ReactNode[] }) => (
  <Text testID={testID} numberOfLines={1} style={styles.line}>
    {parts.map((part, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no other identity than their order
      <Fragment key={index}>
        {index > 0 ? <Text style={styles.separator}> • </Text> : null}
        {part}
      </Fragment>
    ))}
  </Text>
)

const styles = StyleSheet.create({
  row: { gap: 4, paddingHorizontal: 16, paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: Colors.divider },
  title: { ...Fonts.weight500_16, color: Colors.label },
  line: { ...Fonts.weight300_14, color: Colors.badgeGray },
  separator: { color: Colors.separator }
})

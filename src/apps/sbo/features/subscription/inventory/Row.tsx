import { useState } from 'react'
import { LayoutAnimation, StyleSheet, useWindowDimensions, View } from 'react-native'
import { NumberFormatter } from '../../../base/formats/NumberFormatter'
import { NO_VALUE } from '../../../base/listing-labels/get'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Icon } from '../../../kit/icons/Icon'
import { Image } from '../../../kit/images/Image'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { InventoryRow } from './InventoryRow'

interface RowProps extends InventoryRow {
  isSubSection?: boolean
}

function Title({ title, caption, logo, onTitleClick, highlighted, infoIcon: InfoIcon, isSubSection }: RowProps) {
  const labelStyle = [styles.label, isSubSection && styles.subLabel, highlighted && styles.highlighted]
  return (
    <>
      {logo ? <Image source={logo.source} contentFit="contain" style={styles.logo} /> : null}
      <View style={styles.line}>
        {onTitleClick ? (
          <Touchable role="link" hitSlop={8} onPress={onTitleClick}>
            <Text style={[labelStyle, styles.link, logo && { color: logo.color }]}>{title}</Text>
          </Touchable>
        ) : (
          <Text style={labelStyle}>{title}</Text>
        )}
        {InfoIcon ? <InfoIcon /> : null}
      </View>
      {caption ? <Text style={styles.caption}>{caption}</Text> : null}
    </>
  )
}

/** A row of the credits table. Expands if it has sub-rows. */
export function Row(row: RowProps) {
  const { title, data, subsectionData = [], isSubSection, highlighted, hideBorder, backgroundColor } = row
  const { hideExpandIcon, enableShowMore, showMoreLimit } = row
  const [isOpened, setOpened] = useState(false)
  const [showsAll, setShowsAll] = useState(false)
  const { fontScale, width } = useWindowDimensions()
  // Put the title above the numbers if the text is large or the phone is small.
  const isStacked = fontScale > 1.2 || width < 360
  const canOpen = subsectionData.length > 0 && !hideExpandIcon
  const isOpen = isOpened || hideExpandIcon
  const rows = enableShowMore && !showsAll ? subsectionData.slice(0, showMoreLimit) : subsectionData

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setOpened(!isOpened)
  }
  return (
    <View style={[!hideBorder && (isSubSection ? styles.dashed : styles.solid), { backgroundColor }]}>
      <View style={[styles.row, isSubSection && styles.subRow, isStacked && styles.stackedRow]}>
        <View style={[styles.title, isStacked && styles.stackedTitle]}>
          <Title {...row} />
        </View>
        {data.map((cell, index) => (
          <Text
            // The columns never change their order.
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            key={index}
            style={[
              styles.cell,
              typeof cell === 'string' && styles.head,
              isSubSection && styles.subCell,
              highlighted && styles.highlighted
            ]}
          >
            {cell === null ? NO_VALUE : NumberFormatter.numberWithCommas(cell)}
          </Text>
        ))}
        {isSubSection ? null : (
          <View style={styles.toggle}>
            {canOpen ? (
              <Touchable
                aria-label={translate(isOpened ? 'close_row' : 'open_row', { title })}
                aria-expanded={isOpened}
                hitSlop={12}
                onPress={toggle}
              >
                <Icon iconName={isOpened ? 'chevron_up' : 'chevron_down'} style={styles.chevron} />
              </Touchable>
            ) : null}
          </View>
        )}
      </View>
      {isOpen
        ? rows.map((each, index) => (
            // Two rows may have the same title.
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            <Row key={index} {...each} isSubSection />
          ))
        : null}
      {isOpen && enableShowMore ? (
        <Button
          title={translate(showsAll ? 'view_less' : 'view_more')}
          onPress={() => setShowsAll(!showsAll)}
          textStyle={styles.more}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  solid: { borderTopWidth: 1, borderTopColor: Colors.borderSubscription },
  dashed: { borderTopWidth: 1, borderStyle: 'dashed', borderTopColor: Colors.borderSubscription },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: 12, paddingVertical: 12 },
  subRow: { paddingRight: 28, paddingVertical: 8 },
  title: { flex: 1.4, gap: 4 },
  stackedRow: { flexWrap: 'wrap' },
  stackedTitle: { flex: 0, flexBasis: '100%', paddingRight: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { ...Fonts.weight300_14, flexShrink: 1, lineHeight: 18, color: Colors.black87 },
  subLabel: { ...Fonts.weight300_12 },
  link: { textDecorationLine: 'underline' },
  caption: { ...Fonts.weight300_14, color: Colors.black38 },
  logo: { width: 72, height: 16 },
  cell: { ...Fonts.weight500_14, flex: 1, textAlign: 'right', color: Colors.black87 },
  head: { ...Fonts.weight500_12, color: Colors.text02 },
  subCell: { ...Fonts.weight300_13 },
  highlighted: { color: Colors.error },
  toggle: { width: 24, alignItems: 'center' },
  chevron: { fontSize: 20, color: Colors.text02 },
  more: { ...Fonts.weight500_16, color: Colors.tintColor }
})

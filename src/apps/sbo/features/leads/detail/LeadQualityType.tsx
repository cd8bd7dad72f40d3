import { StyleSheet, View } from 'react-native'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Lead } from '../../../stores/leads/Lead'
import { QualityBadge, QualityType } from '../QualityBadge'

const descriptions: Partial<Record<string, TextId>> = {
  [QualityType.New]: 'lead_management_quality_type_new',
  [QualityType.Hot]: 'lead_management_quality_type_hot',
  [QualityType.Warm]: 'lead_management_quality_type_warm',
  [QualityType.Old]: 'lead_management_quality_type_old'
}

/** Explains the quality of the lead. */
export function LeadQualityType({ lead: { insights } }: { lead: Lead }) {
  const quality = insights?.qualityType
  const description = descriptions[quality ?? '']
  if (!description) return null
  return (
    <View style={styles.box}>
      <QualityBadge quality={quality} />
      <Text style={styles.text}>{translate(description)}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.lightBorderColor
  },
  text: { ...Fonts.weight300_14, flex: 1, lineHeight: 20, color: Colors.text }
})

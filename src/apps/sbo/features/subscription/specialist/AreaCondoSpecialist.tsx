import { Pressable, StyleSheet, View } from 'react-native'
import { isConfirmed } from '../../../base/dialogs/isConfirmed'
import { DateFormatter } from '../../../base/formats/DateFormatter'
import { localize } from '../../../base/formats/localize'
import { openScreen } from '../../../base/navigation/openScreen'
import { translate } from '../../../base/texts/translate'
import { Divider } from '../../../kit/Divider'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { SpecialistDetail } from '../../../stores/credits/Inventory'

const CONDO = 1
const AREA = 2

function Item({ item }: { item: SpecialistDetail }) {
  const { type, building, locationLevel2, status, numberOfListing, config, startDate, expiryDate } = item
  const place = localize((type?.code === CONDO ? building : locationLevel2)?.text)
  const isShort = (numberOfListing ?? 0) < (config?.listingNumber ?? 0)
  const { formatDate } = DateFormatter
  const showListings = () =>
    openScreen('Listings', {
      searchParams: { level2: locationLevel2, level5: building },
      searchText: place ?? undefined,
      isSpecialistSearch: true
    })
  async function explainRequirement() {
    const requirement = translate('upgrade_requirement', {
      numberOfListing: config?.listingNumber ?? 0,
      tier: config?.productGroup?.label ?? ''
    })
    if (await isConfirmed(translate('upgrade_now'), requirement, translate('continue'), translate('back')))
      showListings()
  }
  const count = `${numberOfListing ?? '-'} ${config?.productGroup?.label ?? ''}`
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={showListings}>
      <Divider />
      <View style={styles.row}>
        <Text role="link" onPress={showListings} style={styles.place}>
          {place}
        </Text>
        <Text style={styles.text}>{status?.label}</Text>
      </View>
      <View style={styles.row}>
        {isShort ? (
          <Text role="button" onPress={explainRequirement} style={[styles.text, styles.short]}>
            {count}
          </Text>
        ) : (
          <Text style={styles.text}>{count}</Text>
        )}
        <Text style={styles.text}>{`${formatDate(startDate)} - ${formatDate(expiryDate)}`}</Text>
      </View>
    </Pressable>
  )
}

/** Lists the places where the agent is a specialist: districts first, then buildings. */
export function AreaCondoSpecialist({ specialistList }: { specialistList: readonly SpecialistDetail[] }) {
  const sections = [
    { title: translate('area_specialist_subscription'), code: AREA },
    { title: translate('condo_specialist_subscription'), code: CONDO }
  ]
  return sections.map(({ title, code }) => {
    const items = specialistList.filter(({ type }) => type?.code === code)
    if (items.length === 0) return null
    return (
      <View key={code}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {items.map(item => (
          <Item key={item.id} item={item} />
        ))}
      </View>
    )
  })
}

const styles = StyleSheet.create({
  title: { ...Fonts.weight500_16, color: Colors.text },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 2 },
  place: { ...Fonts.weight500_14, flexShrink: 1, color: Colors.text },
  text: { ...Fonts.weight300_14, color: Colors.text },
  short: { color: Colors.unqualifiedPremiumListing }
})

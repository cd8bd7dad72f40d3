import { replaceQuotes } from '@core/texts/replaceQuotes'
import { useNavigation, useRoute } from '@react-navigation/native'
import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { referenceData } from '../../base/codes/referenceData'
import { type LocalizedText, localize } from '../../base/formats/localize'
import { DeepLinkHandler } from '../../base/links/DeepLinkHandler'
import type { ScreenNavigation, ScreenRoute } from '../../base/navigation/Routes'
import { Button } from '../../kit/button/Button'
import { TextInput } from '../../kit/form/TextInput'
import { Icon } from '../../kit/icons/Icon'
import { RootView } from '../../kit/RootView'
import { Colors } from '../../kit/styles/Colors'
import { AgentsQuery, type ReferenceAgent } from './AgentsQuery'
import { type OrganisationMember, OrganisationsQuery } from './OrganisationsQuery'
import { PlacesQuery } from './PlacesQuery'
import type { PlaceField } from './placeRows'
import type { AgentRecord, OrganisationRecord, PlaceRecord } from './records'

interface Search {
  /** The initial search text. */
  defaultText?: LocalizedText | null
  placeholder?: string
}

/** Params by `selectorScreenCode`. For agents and organisations, an ID of null means "All" or "None". */
export type SelectorParams = Search &
  (
    | {
        typeCode: typeof referenceData.selectorScreenCode.agent
        type?: string
        user?: ReferenceAgent | null
        isPrimaryAgent?: boolean
        selectedNoneAgent?: boolean
        /** ID of the selected agent, or null for the option "all" or "none". */
        selectedId?: number | null
        onSelectItem?: (agent: AgentRecord | null) => void
      }
    | {
        typeCode: typeof referenceData.selectorScreenCode.organisation
        user?: OrganisationMember | null
        selectedId?: number | null
        onSelectItem?: (organisation: OrganisationRecord | null) => void
      }
    | {
        typeCode: typeof referenceData.selectorScreenCode.location
        type: PlaceField
        location?: { level1Id?: string | null }
        onSelectItem?: (place: PlaceRecord) => void
      }
  )

const { agent, organisation, location } = referenceData.selectorScreenCode

/** Lets the agent search for an agent, organisation or place, and passes the selection to the previous screen. */
export function SelectorScreen() {
  const navigation = useNavigation<ScreenNavigation>()
  const { params } = useRoute<ScreenRoute<'SelectorScreen'>>().params
  const { defaultText, placeholder } = params
  const { top } = useSafeAreaInsets()
  const [text, setText] = useState<string | null>(null)
  useEffect(() => setText(localize(defaultText)), [defaultText])

  // Ignore a second quick press, which would also close the screen below.
  const close = () => navigation.isFocused() && navigation.goBack()
  const select =
    <Item,>(onSelectItem?: (item: Item) => void) =>
    (item: Item) => {
      if (!navigation.isFocused()) return
      onSelectItem?.(item)
      close()
    }

  return (
    <RootView enforcedBottomInset>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <View style={[styles.header, { height: 56 + top, paddingTop: top }]}>
        <Button aria-label={a11yLabel('back')} iconStart="back" onPress={close} style={styles.button} />
        <View style={styles.field}>
          <Icon iconName="search" style={styles.glyph} />
          <TextInput
            autoFocus
            autoCorrect={false}
            aria-label={placeholder}
            placeholder={placeholder}
            value={text ?? ''}
            onChangeText={setText}
            returnKeyType="search"
            style={styles.input}
          />
          {params.typeCode === location && text ? (
            <Button
              aria-label={a11yLabel('clearSearch')}
              iconStart="close_1"
              onPress={() => setText(null)}
              style={styles.button}
            />
          ) : null}
        </View>
      </View>
      {params.typeCode === agent ? (
        <AgentsQuery
          type={params.type}
          keyword={text}
          primaryAgent={params.user}
          isPrimaryAgent={params.isPrimaryAgent}
          selectedNoneAgent={params.selectedNoneAgent}
          selectedId={params.selectedId}
          onPressItem={select(params.onSelectItem)}
        />
      ) : null}
      {params.typeCode === organisation ? (
        <OrganisationsQuery
          searchText={text}
          user={params.user}
          selectedId={params.selectedId}
          onPressItem={select(params.onSelectItem)}
        />
      ) : null}
      {params.typeCode === location ? (
        <PlacesQuery
          searchText={replaceQuotes(text ?? '')}
          type={params.type}
          locationLevel1={params.location?.level1Id}
          onPressItem={select(params.onSelectItem)}
          onUpdateText={() => navigation.navigate('AddBuildingName', { text: text ?? '' })}
        />
      ) : null}
    </RootView>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider
  },
  button: { width: 48, height: 48 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    marginRight: 16,
    paddingLeft: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.borderColor
  },
  glyph: { fontSize: 20, color: Colors.badgeGray },
  input: { flex: 1, height: 42 }
})

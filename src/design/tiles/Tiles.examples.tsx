/*
 * Builds the catalogue examples of tiles for three packages from one definition. Examples that
 * need state are functions with their own hooks, and the disabled one is a plain element. The
 * tiles only report presses: the selection lives in the example, which passes it back in as a
 * prop.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { HomeDoorHouseFill } from '../icons/HomeDoorHouseFill'
import { RoomRoomForRentRoomOnlyFill } from '../icons/RoomRoomForRentRoomOnlyFill'
import * as kelvaro from '../packages/kelvaro/Tiles'
import * as listingCreation from '../packages/listing-creation/Tiles'
import * as sharedFeatures from '../packages/shared-features/Tiles'

/**
 * The values are what the group compares and reports. 'UNIT' is also written out below, as the
 * initial selection and in the disabled example, so change it in all places together.
 */
const rentals = [
  { value: 'UNIT', label: 'Entire unit', Icon: HomeDoorHouseFill },
  { value: 'ROOM', label: 'Room only', Icon: RoomRoomForRentRoomOnlyFill }
]

/**
 * The tile components come in as parameters instead of imports, so the same examples fit each
 * package that offers both names.
 */
export default examples('Tiles', { listingCreation, sharedFeatures, kelvaro }, ({ MultiTiles, SingleTiles }) => {
  // Renamed because the View of react-native lays out the rows in the same scope.
  const { View: Tile } = SingleTiles
  // These elements hold no selection of their own. Each tile learns from the SingleTiles around it
  // whether it is selected, which is why two examples can share them.
  const tiles = rentals.map(({ value, label, Icon }) => (
    <Tile key={value} value={value}>
      <Tile.Icon>
        <Icon />
      </Tile.Icon>
      <Tile.Label>{label}</Tile.Label>
    </Tile>
  ))
  return {
    'One of many': () => {
      const [value, setValue] = useState('UNIT')
      return (
        <SingleTiles value={value} onSelectionChange={choice => setValue(choice.value)}>
          <View style={styles.row}>{tiles}</View>
        </SingleTiles>
      )
    },
    'Independent tiles': () => {
      // Holds the names of the checked tiles. A tile reports its value before the press, so a true
      // means that the name has to go: pressing Photos reports true and leaves [], and pressing it
      // again reports false and gives ['Photos'].
      const [chosen, setChosen] = useState(['Photos'])
      return (
        <View style={styles.row}>
          {['Photos', 'Floor plan'].map(name => (
            <MultiTiles
              key={name}
              checked={chosen.includes(name)}
              onSelectionChange={({ checked }) =>
                setChosen(checked ? chosen.filter(other => other !== name) : [...chosen, name])
              }
            >
              <MultiTiles.Badge>New</MultiTiles.Badge>
              <MultiTiles.Label>{name}</MultiTiles.Label>
              <MultiTiles.SecondaryText>For buyers who cannot come to a viewing</MultiTiles.SecondaryText>
            </MultiTiles>
          ))}
        </View>
      )
    },
    'Custom sizes': () => {
      // Starts without a value, so neither tile is selected until the first press.
      const [value, setValue] = useState<string>()
      return (
        <SingleTiles value={value} onSelectionChange={choice => setValue(choice.value)}>
          <View style={styles.row}>
            {['Residential', 'Commercial'].map(name => (
              <Tile key={name} value={name} style={styles.half}>
                <Tile.Icon iconSize={32}>
                  <HomeDoorHouseFill />
                </Tile.Icon>
                <Tile.Label>{name}</Tile.Label>
                <Tile.SecondaryText>Homes and rooms</Tile.SecondaryText>
              </Tile>
            ))}
          </View>
        </SingleTiles>
      )
    },
    Disabled: (
      <SingleTiles value="UNIT" disabled>
        <View style={styles.row}>
          {tiles}
          <Tile>
            <Tile.Badge>New</Tile.Badge>
            <Tile.Label>With a badge</Tile.Label>
          </Tile>
        </View>
      </SingleTiles>
    )
  }
})

/**
 * The tiles with the half style share a row equally through flex, and maxWidth holds each to half
 * of it even if it were alone there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  half: { flex: 1, maxWidth: '50%', minHeight: 100, padding: 18, justifyContent: 'center' }
})

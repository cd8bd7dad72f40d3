import { examples } from '@vimble/catalogue/Examples'
import { Icon, Surface } from '@vimble/packages/kelvaro'
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { Sample } from '../examples/Sample'
import { EmptyStar } from '../images/EmptyStar'
import { FullStar } from '../images/FullStar'
import { HalfStar } from '../images/HalfStar'
import { NoData, ServerError } from '../images/illustrations'
import { RankBronze } from '../images/RankBronze'
import { RankSilver } from '../images/RankSilver'
import { RibbonLeft } from '../images/RibbonLeft'
import { RibbonRight } from '../images/RibbonRight'
import { Text } from '../text/Text'

declare const require: {
  context(folder: string, deep: boolean, filter: RegExp): { keys(): string[]; (key: string): Record<string, unknown> }
}

type Drawing = ComponentType<{ fill?: string }>

const files = require.context('.', false, /^\.\/(?!create|IconDorvelle|Icons|EllipseGradient\.)[A-Za-z]+\.tsx?$/)
const drawings = files.keys().map(key => Object.entries(files(key))[0] as [string, Drawing])

const NotificationBell = drawings.find(([name]) => name === 'NotificationBellIcon')![1]

export default examples('Kit: icons', { kelvaro: { Icon } }, ({ Icon }) => ({
  'Each in its own size': (
    <Sample>
      <View style={styles.row}>
        {drawings.map(([name, Drawing]) => (
          <View key={name} style={styles.icon}>
            <Surface backgroundColor="fill/neutral/secondary">
              <Drawing />
            </Surface>
            <Text type={Text.types.BodyRegular4} numberOfLines={2} style={styles.name}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </Sample>
  ),
  'In the colour of a screen': (
    <View style={styles.row}>
      {drawings.map(([name, Drawing]) => (
        <Icon key={name} icon={Drawing} color="icon/error/primary" />
      ))}
      <Icon icon={NotificationBell} width={16} height={16} />
    </View>
  ),
  Drawings: (
    <View style={styles.row}>
      <FullStar size={30} />
      <FullStar size={8} />
      <HalfStar size={10} />
      <EmptyStar size={10} />
      <RankSilver />
      <RankBronze />
      <RankSilver width={48} />
      <View style={styles.ribbon}>
        <RibbonLeft />
        <View style={styles.band} />
        <RibbonRight />
      </View>
      <View style={styles.box}>
        <NoData />
      </View>
      <ServerError />
    </View>
  )
}))

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, alignItems: 'center' },
  icon: { width: 72, alignItems: 'center', gap: 4 },
  name: { textAlign: 'center' },
  ribbon: { flexDirection: 'row' },
  band: { width: 80, height: 32, backgroundColor: '#0FB9BF' },
  box: { width: '100%', aspectRatio: 41 / 24 }
})

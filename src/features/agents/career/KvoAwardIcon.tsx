import { TrophyWinChampionFill } from '@vimble/icons/TrophyWinChampionFill'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'

const gold = '#C3810A'

/** A trophy on a round badge. */
export const KvoAwardIcon = () => (
  <LinearGradient colors={['#FFFFFF', '#E4E4E4']} style={styles.disc}>
    <TrophyWinChampionFill fill={gold} width={32} height={32} />
  </LinearGradient>
)

const styles = StyleSheet.create({
  disc: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 1,
    borderColor: gold,
    alignItems: 'center',
    justifyContent: 'center'
  }
})

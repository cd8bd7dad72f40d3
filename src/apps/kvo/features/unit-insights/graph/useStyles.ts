import { useVimble } from '@vimble/packages/kelvaro'
import { useMemo } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'

export function useStyles() {
  const vimble = useVimble()
  const { width, height } = useWindowDimensions()
  return useMemo(() => {
    const { spacing, color, borderRadius } = vimble
    return StyleSheet.create({
      screen: { flex: 1, backgroundColor: color('fill/neutral/secondary') },
      content: { padding: spacing('x4'), gap: spacing('x5') },
      titleContainer: { width: 0.8 * width, maxWidth: '100%' },
      titleText: { fontSize: spacing('x4') },
      chartContainer: { alignItems: 'center' },
      cartesianChart: { width: 0.9 * width, maxWidth: '100%' },
      popOverContainer: { width: '100%', height: 0.12 * height, justifyContent: 'flex-end' },
      popoverContent: {
        position: 'absolute',
        bottom: spacing('x1'),
        width: 0.5 * width,
        backgroundColor: 'white',
        borderWidth: 2,
        borderColor: color('border/active/primary'),
        borderRadius: borderRadius('medium'),
        paddingHorizontal: spacing('x3'),
        paddingTop: spacing('x3'),
        paddingBottom: spacing('x2'),
        gap: spacing('x2')
      },
      dateText: { fontSize: spacing('x4') - 2 },
      dataContainer: { gap: spacing('x1') },
      dataRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
      categoryContainer: { flexDirection: 'row', alignItems: 'center', gap: spacing('x2') },
      colorDot: { width: spacing('x2'), height: spacing('x2'), borderRadius: spacing('x1') },
      legend: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing('x4'), marginVertical: spacing('x3') },
      legendBar: { width: spacing('x6'), height: 5, borderRadius: borderRadius('small') },
      legendText: { fontSize: spacing('x4') - 2 }
    })
  }, [vimble, width, height])
}

import { selectedProps } from '@vimble/foundation/selectedProps'
import { ThumbsDownThumbHandNoContraOutline } from '@vimble/icons/ThumbsDownThumbHandNoContraOutline'
import { ThumbsUpThumbHandYesProOutline } from '@vimble/icons/ThumbsUpThumbHandYesProOutline'
import { Icon, Surface } from '@vimble/packages/shared-features'
import { StyleSheet, View } from 'react-native'

interface Rating<Value> {
  value: Value
  label: string
  testID: string
}

export interface RatingButtonsProps<Value> {
  good: Rating<Value>
  bad: Rating<Value>
  value?: Value
  /** Renders unselected buttons in a lighter colour and without a background. */
  isFaint?: boolean
  onRate: (value: Value) => void
}

/** Thumbs-up and thumbs-down buttons. */
export function RatingButtons<Value>({ good, bad, value, isFaint, onRate }: RatingButtonsProps<Value>) {
  return (
    <View style={styles.row}>
      {[good, bad].map(rating => {
        const isSelected = rating.value === value
        return (
          <Surface.Pressable
            key={rating.testID}
            role="button"
            aria-label={rating.label}
            {...selectedProps(isSelected)}
            backgroundColor={isSelected ? 'fill/neutral/primary' : isFaint ? undefined : 'fill/neutral/secondary'}
            borderColor={isSelected ? 'border/active/primary' : 'border/active/secondary'}
            borderWidth={isSelected ? 2 : 1}
            borderRadius="full"
            testID={rating.testID}
            style={styles.button}
            onPress={() => onRate(rating.value)}
          >
            <Icon
              icon={rating === good ? ThumbsUpThumbHandYesProOutline : ThumbsDownThumbHandNoContraOutline}
              width={24}
              height={24}
              color={isFaint && !isSelected ? 'icon/active/secondary' : 'icon/active/primary'}
            />
          </Surface.Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' }
})

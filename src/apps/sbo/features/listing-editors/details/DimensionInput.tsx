/*
 * Lays out an area field beside an optional pair of width and length inputs. The component keeps
 * no state: the texts come in through `value`, and edits leave through `onChangeArea` or
 * `onChangeSides` for the caller to merge. The area shows its own error, while the two sides share
 * one error line below them.
 */
import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { ErrorLine } from '../../../kit/form/ErrorLine'
import { Label } from '../../../kit/form/Label'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { AREA_MAX_LENGTH } from '../../../stores/listing-creation/constants'
import type { AreaDimension } from '../../../stores/listing-creation/Step2Data'
import { NumberField, NumberInput } from './NumberField'

/**
 * Limit for each side; the area has its own limit, `AREA_MAX_LENGTH`.
 */
const SIDE_MAX_LENGTH = 6

interface DimensionInputProps {
  label: string
  mandatory?: boolean
  value: AreaDimension
  onChangeArea: (area: string) => void
  /**
   * Gets both sides on each edit, the untouched one with its current value. Typing 20 as the width
   * while the length is 35 sends 20 and 35, so the caller can spread the result over the old
   * dimension.
   */
  onChangeSides: (sides: Pick<AreaDimension, 'dimensionWidth' | 'dimensionLength'>) => void
  areaError?: string
  /** Error message if only one of width and length is entered. */
  sidesError?: string
  /**
   * Leaves out width and length and lets the area field take the full row instead of 48%.
   */
  hideDimension?: boolean
  /** Whether the area must be a whole number. */
  isWhole?: boolean
}

interface SideProps {
  label: string
  placeholder: string
  value: string
  /**
   * Only turns the border red, because this input has no place for a message.
   */
  hasError: boolean
  onChange: (side: string) => void
}

/**
 * The input has no visible label, so `aria-label` has to name the side and the area it belongs to.
 */
const Side = ({ label, placeholder, value, hasError, onChange }: SideProps) => (
  <NumberInput
    hasFraction
    maxLength={SIDE_MAX_LENGTH}
    aria-label={label}
    placeholder={placeholder}
    value={value}
    onChange={onChange}
    style={[styles.side, hasError && styles.wrong]}
  />
)

/** Fields for an area, and optionally for its width and length. The area isn't calculated from width and length. */
export function DimensionInput({
  label,
  mandatory,
  value: { area, dimensionWidth, dimensionLength },
  onChangeArea,
  onChangeSides,
  areaError,
  sidesError,
  hideDimension = false,
  isWhole = false
}: DimensionInputProps) {
  // Marks just the side that is still empty. With a width of 20, no length and a `sidesError`, the
  // length gets the red border and the width keeps the normal one.
  const isMissing = (side: string) => sidesError !== undefined && side === ''
  return (
    <View style={styles.row}>
      <NumberField
        label={label}
        mandatory={mandatory}
        value={area}
        onChange={onChangeArea}
        maxLength={AREA_MAX_LENGTH}
        hasFraction={!isWhole}
        errorMessage={areaError}
        style={hideDimension ? styles.whole : styles.area}
      />
      {hideDimension ? null : (
        <View style={styles.dimension}>
          <Label text={translate('dimensions')} />
          <View style={styles.sides}>
            <Text style={styles.sign}>-</Text>
            <Side
              label={translate('dimension_width_of', { area: label })}
              placeholder={translate('step2_dimension_width_input_placeholder')}
              value={dimensionWidth}
              hasError={isMissing(dimensionWidth)}
              onChange={side => onChangeSides({ dimensionWidth: side, dimensionLength })}
            />
            <Text style={styles.sign}>x</Text>
            <Side
              label={translate('dimension_length_of', { area: label })}
              placeholder={translate('step2_dimension_length_input_placeholder')}
              value={dimensionLength}
              hasError={isMissing(dimensionLength)}
              onChange={side => onChangeSides({ dimensionWidth, dimensionLength: side })}
            />
          </View>
          {sidesError ? <ErrorLine message={sidesError} /> : null}
        </View>
      )}
    </View>
  )
}

/**
 * The area takes 48% of the row, and `flex: 1` gives the sides what is left after the gap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  area: { width: '48%' },
  whole: { width: '100%' },
  dimension: { flex: 1, gap: 4 },
  sides: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  sign: { ...Fonts.weight300_16, color: Colors.text },
  side: {
    ...Fonts.weight300_14,
    flex: 1,
    height: 46,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.borderColor
  },
  wrong: { borderColor: Colors.error }
})

/*
 * Collects the prices and areas and shows the unit prices that follow from them. The channel
 * decides which price fields appear, and `isShown` decides about the areas. Each edit goes through
 * `change` into the shared form data, from which `pricePsf` works out the unit prices again on the
 * next render. Land areas are remembered per measurement unit, so switching units swaps the
 * entered values instead of converting them.
 */
import { StyleSheet, View } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { MeasurementFormatter } from '../../../base/formats/MeasurementFormatter'
import { translate } from '../../../base/texts/translate'
import { Label } from '../../../kit/form/Label'
import { SegmentedControl } from '../../../kit/form/SegmentedControl'
import { Colors } from '../../../kit/styles/Colors'
import { PRICE_MAX_LENGTH, PRICE_PSF_MIN_VALUE } from '../../../stores/listing-creation/constants'
import { type AreaDimension, noDimension } from '../../../stores/listing-creation/Step2Data'
import { useStudio } from '../../../stores/studio/useStudio'
import { usePreviousAnswers } from '../frame/usePreviousAnswers'
import { DimensionInput } from './DimensionInput'
import { type PriceField, pricesOf } from './detailsData'
import { detailsPart, type PartForm } from './detailsPart'
import { pricePsf } from './errorsOf'
import { minValueValidator } from './fieldRules'
import { NumberField } from './NumberField'
import { PricePerUnit } from './PricePerUnit'

const { squarefeet, acres } = referenceData.measurementCodes
/**
 * Text ids for each price, used in the field labels and as headings of the unit price boxes.
 */
const names = { salePrice: 'sale_price', rentPrice: 'rent_price' } as const
const unitOf = MeasurementFormatter.abbreviationForm

/**
 * The form fields that this section works with. `Form` is derived from this list, so a field used
 * in `UnitPrices` or `PriceDetailSection` has to be named here too. The `as const` parts keep the
 * names as literal types.
 */
const answers = [
  ...(['channelCode', 'isAuction', 'salePrice', 'rentPrice'] as const),
  ...(['measurementUnit', 'builtUpArea', 'landArea'] as const)
]
type Form = PartForm<(typeof answers)[number]>

/** Shows the price per square foot, or per acre if the land is measured in acres. */
function UnitPrices({ form, price, hasTitle }: { form: Form; price: PriceField; hasTitle: boolean }) {
  // `isShown` decides separately about the built-up and the land row, so a box may hold one row,
  // both or neither.
  const { data, isNewer, isShown } = form
  // Both results belong to the one price passed in, so a listing with two prices gets a separate
  // call and box for each.
  const { builtUp, landArea } = pricePsf(data, price)
  // Only the built-up price is compared with a minimum, which differs between the sale and the
  // rent price. The older editor and auctions skip the comparison. Here the result does no more
  // than colour the row.
  const isTooCheap =
    isNewer && !data.isAuction && minValueValidator({ value: builtUp, minValue: PRICE_PSF_MIN_VALUE[price] })
  return (
    <View style={styles.unitPrices}>
      {hasTitle ? <Label text={translate(names[price])} type="filter" /> : null}
      {isShown('priceBuiltUpPerSqFt') ? (
        <PricePerUnit
          title={translate('step2_psf_built_up', { unit: unitOf(squarefeet) })}
          price={builtUp}
          isError={isTooCheap}
        />
      ) : null}
      {isShown('priceLandAreaPerSqFt') ? (
        <PricePerUnit
          title={translate('step2_psf_land_area', { unit: unitOf(data.measurementUnit) })}
          price={landArea}
        />
      ) : null}
    </View>
  )
}

/** Form section for prices and areas. Also shows the resulting prices per square foot. */
export const PriceDetailSection = detailsPart(answers, function PriceDetailSection({ form }) {
  // `errors` has separate entries for an area and for its sides, such as `landArea` and
  // `landSides`, because `DimensionInput` shows them in different places.
  const { data, isNewer, errors, change, isShown, isMandatory } = form
  const { appData } = useStudio()
  // Until the app data is there, the unit control simply has no segments.
  const units = appData?.measurements ?? []
  // Used twice below: for the input fields, and for the boxes with unit prices. The boxes get a
  // heading only if there is more than one price, since a single one needs no telling apart.
  const prices = pricesOf(data.channelCode, isNewer)
  // Land in acres may have a fraction, and its width and length are hidden. In other units the
  // area must be whole and the sides are offered.
  const isInAcres = data.measurementUnit === acres
  // Keeps the last land area for each unit, with the unit's code as the key.
  const landAreas = usePreviousAnswers<AreaDimension>('land')
  const changeUnit = (code: number) => {
    // Pressing the unit that is already selected leaves the form as it is.
    if (code === data.measurementUnit) return
    landAreas.set(data.measurementUnit, data.landArea)
    // Unit and area change in one call, so the old number never appears under the new unit. Say
    // 2000 is entered in square feet: switching to acres stores it and shows an empty area, or the
    // acres entered before. Switching back brings the 2000 back.
    change({ measurementUnit: code, landArea: landAreas.get(code) ?? noDimension })
  }
  return (
    <>
      {prices.map(price => (
        <NumberField
          key={price}
          mandatory
          label={translate('step2_price_template', { price: translate(names[price]) })}
          value={data[price]}
          onChange={digits => change({ [price]: digits })}
          maxLength={PRICE_MAX_LENGTH}
          errorMessage={errors[price]}
        />
      ))}
      {isShown('builtUpArea') ? (
        <DimensionInput
          label={translate('step2_built_up', { unit: unitOf(squarefeet) })}
          mandatory={isMandatory('builtUpArea')}
          value={data.builtUpArea}
          onChangeArea={area => change({ builtUpArea: { ...data.builtUpArea, area } })}
          onChangeSides={sides => change({ builtUpArea: { ...data.builtUpArea, ...sides } })}
          areaError={errors.builtUpArea}
          sidesError={errors.builtUpSides}
        />
      ) : null}
      {isShown('landArea') ? (
        <>
          <SegmentedControl
            label={translate('measurement_unit')}
            values={units.map(({ description }) => description)}
            selectedIndex={units.findIndex(({ code }) => code === data.measurementUnit)}
            onPress={index => changeUnit(units[index]!.code)}
          />
          <DimensionInput
            label={translate('step2_land_area', { unit: unitOf(data.measurementUnit) })}
            mandatory={isMandatory('landArea')}
            value={data.landArea}
            onChangeArea={area => change({ landArea: { ...data.landArea, area } })}
            isWhole={!isInAcres}
            onChangeSides={sides => change({ landArea: { ...data.landArea, ...sides } })}
            areaError={errors.landArea}
            sidesError={errors.landSides}
            hideDimension={isInAcres}
          />
        </>
      ) : null}
      {prices.map(price => (
        <UnitPrices key={price} form={form} price={price} hasTitle={prices.length > 1} />
      ))}
    </>
  )
})

const styles = StyleSheet.create({
  unitPrices: { gap: 8, padding: 12, borderRadius: 4, backgroundColor: Colors.background01 }
})

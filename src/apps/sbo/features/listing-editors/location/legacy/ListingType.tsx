import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { referenceData } from '../../../../base/codes/referenceData'
import { showAlert } from '../../../../base/dialogs/showAlert'
import { TempStore } from '../../../../base/quotes/TempStore'
import { translate } from '../../../../base/texts/translate'
import { DropDown } from '../../../../kit/form/DropDown'
import { SegmentedControl } from '../../../../kit/form/SegmentedControl'
import { Colors } from '../../../../kit/styles/Colors'
import { Fonts } from '../../../../kit/styles/Fonts'
import { Text } from '../../../../kit/text/Text'
import { STEP } from '../../../../stores/listing-editor/steps'
import { useStudio } from '../../../../stores/studio/useStudio'
import { clearedPrices, clearInapplicableFields, termsInput, termsOf } from '../../details/detailsData'
import { auctionDateError } from '../../details/errorsOf'
import { type SaleTerms, SaleTermsFields, termsOfChannel, useChannelChange } from '../../details/SaleTermsFields'
import { StepFrame } from '../../frame/StepFrame'
import { usePreviousAnswers } from '../../frame/usePreviousAnswers'
import { useStep } from '../../frame/useStep'
import type { EditedListing } from '../../listing/EditedListing'
import { askToChangeType } from '../askToChangeType'
import { useFieldScroll } from '../form/useFieldScroll'
import { clearedLocation, showsBuilding } from './fields'
import { savedLocationInput } from './locationForm'
import { hasStoreys, inputOfType, storeyOf, typesOfCategory } from './typeCodes'

const { channelCodes, propertyCategoryTypeCodes } = referenceData

const announceTypeChange = () =>
  new Promise<void>(resolve =>
    showAlert('', translate('change_listing_type_message'), [{ text: translate('ok'), onPress: () => resolve() }], {
      cancelable: false
    })
  )

/** Clears the selected tier, because its price has changed. */
const clearSelectedTier = () => TempStore.getInstance().clearUpgrades()

/** Step for the channel (sale or rent), the property type, and sale terms such as an auction date. */
export function ListingType() {
  const { appData } = useStudio()
  const { channels = [], propertyCategoryTypes: categories = [], storeys = [] } = appData ?? {}
  const [listing, setListing] = useState<EditedListing>()
  const [isChecked, setChecked] = useState(false)
  const [terms, setTerms] = useState<SaleTerms>(() => ({
    ...termsOfChannel(channels[0]?.code ?? channelCodes.sale),
    isCoAgency: false,
    listingRefNo: ''
  }))
  const [type, setType] = useState(() => ({
    categoryCode: categories[0]?.code ?? propertyCategoryTypeCodes.residential,
    typeCode: null as number | null,
    storeyCode: null as number | null
  }))
  const { categoryCode, typeCode, storeyCode } = type
  const changeChannel = useChannelChange(terms)
  const previousCategories = usePreviousAnswers<typeof type>('category')
  const previousTypes = usePreviousAnswers<typeof type>('type')
  const { scrolling, measure, scrollTo } = useFieldScroll<'type' | 'terms'>()

  const savedTypeCode = listing?.propertyType?.code
  const isSameType = typeCode !== null && savedTypeCode === typeCode
  // A draft saved after a change of category has no type. A block or a floor shows that it was a flat or an office, so a
  // house can't keep its building. Without them, it may have been a house, which keeps its housing project.
  const isLeavingBuilding =
    typeCode !== null && Boolean(listing?.location?.block || listing?.location?.floor) && !showsBuilding(typeCode)
  const isDifferentPropertyType = savedTypeCode ? !isSameType : isLeavingBuilding
  const isDifferentListingType = Boolean(listing?.channel?.code) && listing?.channel?.code !== terms.channelCode
  const isValid = typeCode !== null && !auctionDateError(terms, listing)

  const step = useStep(STEP.listingType, {
    fill(loaded) {
      const { propertyCategoryType, propertyType } = loaded
      setListing(loaded)
      setTerms(termsOf(loaded))
      const ownCategory = inputOfType(propertyType?.code ?? null, null, appData).propertyCategoryTypeCode
      setType(current => ({
        categoryCode: propertyCategoryType?.code ?? ownCategory ?? current.categoryCode,
        typeCode: propertyType?.code ?? null,
        storeyCode: loaded.storeyCode ?? null
      }))
    },
    toInput() {
      const input = {
        ...termsInput(terms, listing),
        // Only send a changed property type. Otherwise, a listing without a category would get one.
        ...(isSameType
          ? { storeyCode }
          : { ...inputOfType(typeCode, storeyCode, appData), propertyCategoryTypeCode: categoryCode }),
        extension: { isCoAgency: terms.isCoAgency },
        ...(isDifferentListingType && clearedPrices(listing!.channel!.code!, terms.channelCode))
      }
      if (!isDifferentPropertyType || typeCode === null) return input
      const location = { ...savedLocationInput(listing!), ...clearedLocation(savedTypeCode, typeCode) }
      return { ...clearInapplicableFields(input, typeCode), location }
    },
    check() {
      setChecked(true)
      if (!isValid) scrollTo(typeCode === null ? 'type' : 'terms')
      return isValid
    },
    mayJump: isValid && !isDifferentPropertyType && !isDifferentListingType,
    async beforeSave(purpose) {
      if (isDifferentPropertyType && typeCode !== null) return askToChangeType()
      if (isDifferentListingType && purpose === 'next') await announceTypeChange()
      return true
    }
  })

  const handleChannelOnPress = (index: number) => {
    const code = channels[index]?.code ?? null
    if (code === terms.channelCode) return
    const changed = changeChannel(code)
    setTerms(current => ({ ...current, ...changed }))
    clearSelectedTier()
  }
  const handlePropertyCategoryTypeOnPress = (index: number) => {
    const code = categories[index]?.code
    if (!code || code === categoryCode) return
    previousCategories.set(categoryCode, type)
    setType(previousCategories.get(code) ?? { categoryCode: code, typeCode: null, storeyCode: null })
    clearSelectedTier()
  }
  const handlePropertyTypesOnSelectItem = (selectedCode: string | number) => {
    const code = Number(selectedCode)
    if (code === typeCode) return
    previousTypes.set(typeCode, type)
    setType(previousTypes.get(code) ?? { categoryCode, typeCode: code, storeyCode: storeyOf(code, appData) })
    clearSelectedTier()
  }

  const form = () => (
    <View style={styles.form}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {translate('section_title_listing_type')}
        </Text>
        <Text style={styles.subtitle}>{translate('section_subtitle_listing_detail')}</Text>
      </View>
      <SegmentedControl
        mandatory
        label={translate('select_listing_type')}
        values={channels.map(({ description }) => description)}
        selectedIndex={channels.findIndex(({ code }) => code === terms.channelCode)}
        onPress={handleChannelOnPress}
        disabled={step.isEdit}
      />
      <SegmentedControl
        mandatory
        label={translate('select_category_type')}
        values={categories.map(({ description }) => description)}
        selectedIndex={categories.findIndex(({ code }) => code === categoryCode)}
        onPress={handlePropertyCategoryTypeOnPress}
        disabled={step.isEdit}
      />
      <View onLayout={measure('type')}>
        <DropDown
          mandatory
          idIsCode
          label={translate('select_property_type')}
          placeholder={translate('please_select')}
          selectionTitle={translate('property_type')}
          values={typesOfCategory(categoryCode, appData)}
          selectedValue={typeCode}
          onSelectItem={handlePropertyTypesOnSelectItem}
          disabled={step.isEdit}
          errorMessage={isChecked && typeCode === null ? translate('error_required_field') : undefined}
        />
      </View>
      {hasStoreys(typeCode) ? (
        <DropDown
          mandatory
          idIsCode
          label={translate('storey')}
          placeholder={translate('please_select')}
          selectionTitle={translate('storey_title')}
          values={storeys}
          selectedValue={storeyCode}
          onSelectItem={code => setType(current => ({ ...current, storeyCode: Number(code) }))}
          disabled={step.isEdit}
        />
      ) : null}
      <View onLayout={measure('terms')}>
        <SaleTermsFields
          terms={terms}
          listing={listing}
          onChange={changed => setTerms(current => ({ ...current, ...changed }))}
        />
      </View>
    </View>
  )
  return (
    <StepFrame step={step} scrolling={scrolling}>
      {form}
    </StepFrame>
  )
}

const styles = StyleSheet.create({
  form: { gap: 24 },
  head: { gap: 4 },
  title: { ...Fonts.weight700_18, color: Colors.text },
  subtitle: { ...Fonts.weight300_14, color: Colors.labelDescription }
})

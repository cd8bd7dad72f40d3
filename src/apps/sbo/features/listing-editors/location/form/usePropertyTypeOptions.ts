import { PropertyTypeHelper } from '../../../../base/codes/PropertyTypeHelper'
import { isHighRise } from '../../../../base/codes/propertyTypeClasses'
import { referenceData } from '../../../../base/codes/referenceData'
import { BUILDING_LEVEL_PROP } from '../../../../base/places/levels'
import { useFeatureToggle } from '../../../../stores/flags/useFeatureToggle'
import type { StepLocation } from '../../../../stores/listing-creation/StepLocation'
import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import { useStudio } from '../../../../stores/studio/useStudio'
import { usePreviousAnswers } from '../../frame/usePreviousAnswers'

const { factory, terraceHouse } = referenceData.propertyTypeCodes

interface TypeValue {
  code: number | string
  description: string
  disabled?: boolean
}

/** Returns the property type options, by category with the feature flag `listingCreationV3`, otherwise by group. */
export function usePropertyTypeOptions() {
  const { location, setLocation, stepState } = useListingsCreation()
  const { propertyTypes, propertyGroupTypes, propertyCategoryTypes, storeys } = useStudio().appData ?? {}
  const listingCreationV3 = useFeatureToggle().featureFlag?.listingCreationV3 === true
  const { selectedPropertyGroupTypeCode: groupCode, selectedPropertyCategoryTypeCode: categoryCode } = location
  const { selectedPropertyTypeCode: typeCode, storeyTypeCode } = location
  const previousClasses = usePreviousAnswers<Partial<StepLocation>>('class')
  const previousTypes = usePreviousAnswers<Partial<StepLocation>>('type')

  function typesOfCategory(): TypeValue[] {
    const groups = propertyGroupTypes?.filter(({ parent }) => categoryCode && parent?.code === categoryCode) ?? []
    return groups.flatMap(({ children }) => children ?? []).filter(({ code }) => code <= factory)
  }
  function typesOfGroup(): TypeValue[] {
    const group = propertyGroupTypes?.find(({ code }) => code === groupCode)
    if (!group || !propertyTypes) return []
    return PropertyTypeHelper.getItemsByType(propertyTypes, group.description).flatMap(row => {
      if (typeof row === 'string' || row.description === null) return []
      return 'type' in row
        ? { code: row.type, description: row.description, disabled: true }
        : { code: row.code ?? 0, description: row.description }
    })
  }

  /**
   * Returns the property types to select from. High-rise types are disabled unless the agent has selected a building.
   */
  function getPropertyTypeValues(): TypeValue[] {
    if (!propertyTypes) return []
    const isInBuilding = stepState.parent?.level === BUILDING_LEVEL_PROP
    const values = listingCreationV3 ? typesOfCategory() : typesOfGroup()
    return values.map(({ code, description, disabled }) => ({
      code,
      description,
      disabled: disabled || (!isInBuilding && isHighRise(code))
    }))
  }

  return {
    listingCreationV3,
    classes: (listingCreationV3 ? propertyCategoryTypes : propertyGroupTypes) ?? [],
    classCode: listingCreationV3 ? categoryCode : groupCode,
    getPropertyTypeValues,

    /** Selects a category or group of property types, and resets the property type. */
    selectClass(code: number) {
      const classCode = listingCreationV3 ? categoryCode : groupCode
      if (code === classCode) return
      const parent = propertyGroupTypes?.find(group => group.code === code)?.parent
      previousClasses.set(classCode, {
        selectedPropertyGroupTypeCode: groupCode,
        selectedPropertyTypeCode: typeCode,
        storeyTypeCode
      })
      setLocation(current => ({
        ...current,
        selectedPropertyCategoryTypeCode: listingCreationV3 ? code : (parent?.code ?? null),
        selectedPropertyGroupTypeCode: listingCreationV3 ? null : code,
        selectedPropertyTypeCode: null,
        storeyTypeCode: null,
        ...previousClasses.get(code)
      }))
    },

    handlePropertyTypesOnSelectItem(code: number) {
      if (code === typeCode) return
      const group = propertyTypes?.find(type => type.code === code)?.parent
      previousTypes.set(typeCode, { storeyTypeCode })
      setLocation(current => ({
        ...current,
        selectedPropertyTypeCode: code,
        ...(listingCreationV3
          ? { selectedPropertyGroupTypeCode: group?.code ?? null }
          : { storeyTypeCode: code === terraceHouse ? (storeys?.[0]?.code ?? null) : null }),
        ...previousTypes.get(code)
      }))
    }
  }
}

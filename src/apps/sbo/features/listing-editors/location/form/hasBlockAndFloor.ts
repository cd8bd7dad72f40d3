import { isCommercialOffice, isHighRise, isIndustrialFactory } from '../../../../base/codes/propertyTypeClasses'

/** Other types only have a unit or a house number. */
export const hasBlockAndFloor = (typeCode?: number | null): boolean =>
  isHighRise(typeCode) || isCommercialOffice(typeCode) || isIndustrialFactory(typeCode)

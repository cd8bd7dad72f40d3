import { isCommercialOffice, isHighRise, isIndustrialFactory } from '../../../../base/codes/propertyTypeClasses'

/** Other types have a unit, or a house number, alone. */
export const hasBlockAndFloor = (typeCode?: number | null): boolean =>
  isHighRise(typeCode) || isCommercialOffice(typeCode) || isIndustrialFactory(typeCode)

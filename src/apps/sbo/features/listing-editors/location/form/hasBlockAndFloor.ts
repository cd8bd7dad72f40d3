import { isCommercialOffice, isHighRise, isIndustrialFactory } from '../../../../base/codes/propertyTypeClasses'

/** Returns whether properties of this type have a block and a floor. Other types only have a unit or house number. */
export const hasBlockAndFloor = (typeCode?: number | null): boolean =>
  isHighRise(typeCode) || isCommercialOffice(typeCode) || isIndustrialFactory(typeCode)

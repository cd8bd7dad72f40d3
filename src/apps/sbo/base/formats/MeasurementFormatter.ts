import { referenceData } from '../codes/referenceData'

const { squarefeet, acres } = referenceData.measurementCodes

export const MeasurementFormatter = {
  abbreviationForm: (code?: unknown): string => (code === squarefeet ? 'sq.ft' : code === acres ? 'acres' : '')
}

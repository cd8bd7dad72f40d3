import { type Dispatch, type SetStateAction, useState } from 'react'
import type { Step2Data } from '../../../stores/listing-creation/Step2Data'
import type { EditorStep } from '../frame/steps'
import { useStep } from '../frame/useStep'
import type { EditedListing } from '../listing/EditedListing'
import { dataOf, inputOf } from './detailsData'
import { type Errors, errorsOf, type Field, fieldsOf } from './errorsOf'
import { useSections } from './useSections'

export type Section = 'type' | 'price' | 'unit' | 'tenure' | 'additional' | 'highlights' | 'facilities'

const sectionOf: Partial<Record<Field, Section>> = {
  auctionDate: 'type',
  bedroom: 'unit',
  bathroom: 'unit',
  carPark: 'unit'
}

interface Details {
  route: EditorStep['route']
  data: Step2Data
  setData: Dispatch<SetStateAction<Step2Data>>
  isNewer: boolean
  /** Section to scroll to, because the agent wants to edit it. */
  section?: Section
}

/** State of the details step. Both listing editors have the same form, with different rules. */
export function useDetailsStep({ route, data, setData, isNewer, section }: Details) {
  const [listing, setListing] = useState<EditedListing>()
  /**
   * Fields that show their errors. At first, only the fields that the agent has changed; after Next or Save, all
   * fields.
   */
  const [touched, setTouched] = useState<'all' | readonly Field[]>([])
  const sections = useSections(section)
  const errors = errorsOf(data, listing, isNewer)
  const invalidFields = (Object.keys(errors) as Field[]).filter(field => errors[field])
  const isValid = invalidFields.length === 0

  const step = useStep(route, {
    fill(loaded) {
      setListing(loaded)
      setData(dataOf(loaded))
      setTouched([])
    },
    toInput: () => inputOf(data, listing, isNewer),
    check() {
      setTouched('all')
      if (!isValid) sections.scrollToSection(sectionOf[invalidFields[0]!] ?? 'price')
      return isValid
    },
    mayJump: isValid
  })

  const isTouched = (field: Field) =>
    touched === 'all' || field === 'builtUpSides' || field === 'landSides' || touched.includes(field)
  const shown: Errors = Object.fromEntries(invalidFields.filter(isTouched).map(field => [field, errors[field]]))
  return {
    step,
    sections,
    form: {
      data,
      listing,
      isNewer,
      errors: shown,
      ...fieldsOf(data, listing),
      change(changed: Partial<Step2Data>) {
        setData(current => ({ ...current, ...changed }))
        const fields = Object.keys(changed) as Field[]
        setTouched(current => (current === 'all' ? current : [...new Set([...current, ...fields])]))
      }
    }
  }
}

export type DetailsForm = ReturnType<typeof useDetailsStep>['form']

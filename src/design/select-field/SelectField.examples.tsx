import { useRef, useState } from 'react'
import { examples } from '../catalogue/Examples'
import * as insights from '../packages/insights/SelectField'
import * as listingCreation from '../packages/listing-creation/SelectField'
import { SelectFieldItem } from '../packages/listing-creation/SelectField'
import * as listingOverview from '../packages/listing-overview/SelectField'
import * as sharedFeatures from '../packages/shared-features/SelectField'
import type { SelectFieldHandle } from './createHandledSelectField'

const states = ['Johor', 'Kedah', 'Kelantan', 'Melaka', 'Negeri Sembilan', 'Pahang', 'Penang', 'Perak', 'Selangor']

type Parts = Pick<typeof listingOverview, 'SelectField'>

export default examples<Parts>(
  'Select field',
  { listingCreation, listingOverview, insights, sharedFeatures },
  ({ SelectField }) => {
    const { TitleLayout, InputLayout } = SelectField

    const State = (props: { options?: string[] }) => {
      const { options = states } = props
      const field = useRef<SelectFieldHandle>(null)
      const [state, setState] = useState('')
      const [dismissals, setDismissals] = useState(0)
      const choose = (value: string) => {
        setState(value)
        field.current?.close()
      }
      return (
        <SelectField
          ref={field}
          isFullWidth
          headerTitle="State"
          snapHeight={Math.min(options.length * 80 + 10, 400)}
          renderContent={options.map(value => (
            <SelectFieldItem key={value} value={value} isActive={value === state} onPress={() => choose(value)} />
          ))}
          onDismiss={() => setDismissals(dismissals + 1)}
        >
          <TitleLayout.Title>State</TitleLayout.Title>
          <InputLayout onPress={() => field.current?.open()}>
            <InputLayout.Content value={state} placeholder="Choose a state" />
            <InputLayout.IconArrow />
          </InputLayout>
          <SelectField.HelperLayout.HelpText>{`Dismissed ${dismissals} times`}</SelectField.HelperLayout.HelpText>
        </SelectField>
      )
    }

    return {
      'A long list': State,
      'A short list': () => <State options={['Johor', 'Kedah']} />,
      Disabled: (
        <SelectField disabled>
          <InputLayout>
            <InputLayout.Content value="Selangor" />
            <InputLayout.IconArrow />
          </InputLayout>
        </SelectField>
      )
    }
  }
)

import { examples } from '@vimble/catalogue/Examples'
import { useState } from 'react'
import { Sample } from '../examples/Sample'
import { DiscreteSlider } from './DiscreteSlider'

function Priority({ first }: { first: number }) {
  const [value, setValue] = useState(first)
  return <DiscreteSlider accessibilityLabel="Priority" min={0} max={3} values={[value]} onValueChanged={setValue} />
}

function Budget() {
  const [value, setValue] = useState(150)
  return (
    <DiscreteSlider
      accessibilityLabel="Budget"
      data={[{ index: 0 }, { index: 1 }]}
      min={50}
      max={250}
      values={[value]}
      withLabelIcon
      displayStartEndLabel
      onValueChanged={setValue}
    />
  )
}

export default examples('Kit: sliders', { kelvaro: { DiscreteSlider } }, () => ({
  Steps: (
    <Sample>
      {[0, 1, 3].map(first => (
        <Priority key={first} first={first} />
      ))}
    </Sample>
  ),
  Amounts: (
    <Sample>
      <Budget />
    </Sample>
  )
}))

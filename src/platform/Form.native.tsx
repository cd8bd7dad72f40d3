import type { FormProps } from './FormProps'

/** Fields that are sent off together. Phones need nothing around them. */
export const Form = ({ onSubmit, children }: FormProps) => children(onSubmit)

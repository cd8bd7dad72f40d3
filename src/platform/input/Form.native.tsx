import type { FormProps } from './FormProps'

/** Groups fields that are submitted together. Only browsers need a `form` element around the fields. */
export const Form = ({ onSubmit, children }: FormProps) => children(onSubmit)

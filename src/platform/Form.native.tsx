import type { FormProps } from './FormProps'

/** Groups fields that are submitted together. Only browsers need an element around them. */
export const Form = ({ onSubmit, children }: FormProps) => children(onSubmit)

export { TextField, useTextField } from '../shared-features/TextField'

export { ProgressBar } from '../shared-features/ProgressBar'

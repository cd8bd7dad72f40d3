export { Image } from 'expo-image'
export { VimbleImage } from './VimbleImage'

export { ArrowLeftOutline as ArrowLeft } from '@vimble/icons/ArrowLeftOutline'

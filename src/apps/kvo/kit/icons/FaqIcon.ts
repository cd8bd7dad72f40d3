export { QuestionmarkFaqHelpQuestionaireOutline as FaqIcon } from '@vimble/icons/QuestionmarkFaqHelpQuestionaireOutline'

export { Button, ButtonTertiary, getTextColor, IconButton, RoundButton } from '../insights/Button'

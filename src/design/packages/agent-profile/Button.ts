export { Button, IconButton, RoundButton } from '../core/Button'

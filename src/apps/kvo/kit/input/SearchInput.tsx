import { injectViewId } from '@platform/injectViewId'
import { SearchBox } from '@vimble/packages/kelvaro/SearchField'

interface SearchInputProps {
  id: string
  placeholder: string
  value: string
  onChangeText: (text: string) => void
}

/** Tops a screen on which the agent searches: they can type at once. */
export const SearchInput = ({ id, placeholder, value, onChangeText }: SearchInputProps) => (
  <SearchBox
    {...injectViewId(id)}
    label={placeholder}
    value={value}
    onChangeText={onChangeText}
    autoFocus
    enterKeyHint="search"
  />
)

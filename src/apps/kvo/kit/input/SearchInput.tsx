import { injectViewId } from '@platform/react/injectViewId'
import { SearchBox } from '@vimble/packages/kelvaro/SearchField'

interface SearchInputProps {
  id: string
  placeholder: string
  value: string
  onChangeText: (text: string) => void
}

/** Search field at the top of a search screen, focused from the start. */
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

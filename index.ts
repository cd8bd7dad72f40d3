// The project's own tools, such as the catalogue, replace this entry by the file in ENTRY.
import './entry'

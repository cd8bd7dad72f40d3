// ENTRY names another first file for the project's own tools, such as the catalogue.
import './entry'

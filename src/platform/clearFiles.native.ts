import { Directory, Paths } from 'expo-file-system'
import { crashReports } from './crashReports'

/** Where files are stored for other apps. Android lets those read from the cache alone. */
export const storedFiles = () => new Directory(Paths.cache, 'Files')

/** The pickers and the tools for pictures leave copies. */
const made = ['ImagePicker', 'ImageManipulator', 'DocumentPicker']

/** Removes what the app has stored of an agent's files, or has made of them. */
export function clearFiles(): void {
  const folders = [
    storedFiles(),
    ...made.map(name => new Directory(Paths.cache, name)),
    // Earlier versions kept a launch's database in it.
    new Directory(Paths.document, 'SQLite')
  ]
  // The compiler reads the package's types for browsers, which lack these.
  for (const folder of folders as (Directory & { exists: boolean; delete(): void })[]) {
    try {
      if (folder.exists) folder.delete()
    } catch (error) {
      // A sign-out goes on.
      crashReports.report(error)
    }
  }
}

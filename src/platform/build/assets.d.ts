/** The bundler replaces the import with the file's URL. */
declare module '*.wasm' {
  const url: string
  export default url
}

/** A URL in browsers, an asset ID on phones. */
declare module '*.mp4' {
  const file: string | number
  export default file
}

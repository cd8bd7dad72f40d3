/** The bundler gives the address of the file. */
declare module '*.wasm' {
  const url: string
  export default url
}

/** The address of the file in a browser, its number in the bundle on a phone. */
declare module '*.mp4' {
  const file: string | number
  export default file
}

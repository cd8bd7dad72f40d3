const handset =
  'M6.3 4h2.9l1.7 4.3-2 1.6a11 11 0 0 0 5.2 5.2l1.6-2 4.3 1.7v2.9a2.3 2.3 0 0 1-2.5 2.3A14.5 14.5 0 0 1 4 6.5 2.3 2.3 0 0 1 6.3 4z'

/** Frame that is drawn over a profile photo: a ring, and a band with a phone icon at the bottom. */
export const CALL_NOW_FRAME_SVG = `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 120 120">
  <path d="M9.54 92a60 60 0 0 0 100.92 0z" fill="#c20000"/>
  <circle cx="60" cy="60" r="57.5" fill="none" stroke="#c20000" stroke-width="5"/>
  <path d="${handset}" transform="translate(48 92)" fill="#ffffff"/>
</svg>`

// On phones, the fonts are part of the app. They are listed in app.config.js.
export {}

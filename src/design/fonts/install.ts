// On phones the faces are part of the installed app: app.config.js lists them.
export {}

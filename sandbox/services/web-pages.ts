import { html } from 'hono/html'
import { openService } from '../service'

/** The agent portal and the help centre: every page says which one it is. */
export const webPages = openService()

webPages.get('*', c => {
  const words = c.req.path.split('/').pop()?.replaceAll('-', ' ') ?? ''
  const title = words.charAt(0).toUpperCase() + words.slice(1)
  return c.html(html`<!DOCTYPE html>
    <html lang="en">
      <head>
        <meta charset="utf-8">
        <meta name="viewport" content="width=device-width, initial-scale=1">
        <title>${title}</title>
      </head>
      <body style="font: 16px/1.5 system-ui, sans-serif; padding: 16px"><h1>${title}</h1></body>
    </html>`)
})

// Declares which web links open the installed app. All other pages belong to the browser.
const { withMainActivity } = require('expo/config-plugins')
const { codes, readBuildSettings } = require('./build-settings')

/** Kelvaro's pages that the app has a screen for, by the last part of their path. */
const pages = [
  'account',
  'lead-management',
  'listing-management',
  'listing_management',
  'listing-performance',
  'market-watch',
  'notifications',
  'profile'
]
const singaporePages = [...pages, 'all-reviews', 'appealed-reviews']

/** Pages are up to two folders deep, as in "/en/v2/account". In Android's patterns, ".*" ends at the next slash. */
const folders = ['/', '/.*/', '/.*/.*/']

const sembrioPaths = [
  '/creditConsumptionReport',
  '/dashboard',
  '/listings',
  '/notifications',
  '/pro/market-watch',
  '/pro/market-watch/.*',
  '/pro/v2/lead/.*',
  '/pro/v2/leads',
  '/pro/v2/leads/.*',
  '/profile',
  '/subscription'
]

/** Returns the paths of the links, as patterns for Android. */
function pathsOf(market) {
  if (market === 'sembrio') return sembrioPaths
  return (market === 'singapore' ? singaporePages : pages).flatMap(page => folders.map(folder => folder + page))
}

/** Returns the hosts of the market's own sites, unless they are in the sandbox. */
function hostsOf(market, { addresses = {} }, sites) {
  return sites.flatMap(site => {
    const { production = {} } = addresses[site] ?? {}
    const address = production[codes[market][0]] ?? production.all
    return address?.startsWith('https:') ? new URL(address).hostname : []
  })
}

/** Returns the marketplace's domains. The settings list those of all markets, but each has an app of its own. */
function domainsOf(market, settings) {
  if (market === 'sembrio') return hostsOf(market, settings, ['sembrio-web'])
  const { marketplaceDomains: all = [] } = settings
  const hosts = hostsOf(market, settings, ['agent-web', 'marketplace-web'])
  const own = all.filter(domain => hosts.some(host => `.${host}`.endsWith(`.${domain}`)))
  return (own.length > 0 ? own : all).flatMap(domain => [domain, `*.${domain}`])
}

/** Returns the hosts of the marketplace's pages, and those of dynamic links, which only Kelvaro follows. */
function linkHosts({ market, settings }) {
  const dynamicLinks = market === 'sembrio' ? [] : (settings.dynamicLinkHosts ?? [])
  return { pages: domainsOf(market, settings), dynamicLinks }
}

const filterFor = (hosts, paths) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [...hosts.map(host => ({ scheme: 'https', host })), ...paths]
})

/**
 * Opens pages in a browser if the app requests it. Android would return those that match the app's links to the app,
 * while iPhones open them in the browser anyway.
 */
const withPagesInBrowser = config =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    const contents = modResults.contents.replace(
      /\}\s*$/,
      `
  override fun startActivity(intent: android.content.Intent, options: android.os.Bundle?) {
    // An intent for one particular app can't have a selector.
    val isPage =
      intent.action == android.content.Intent.ACTION_VIEW && intent.scheme == "https" && intent.getPackage() == null
    if (isPage && android.content.Intent(intent).setPackage(packageName).resolveActivity(packageManager) != null) {
      // Only browsers open addresses without a host.
      val anyPage = android.net.Uri.fromParts("http", "", null)
      intent.selector = android.content.Intent(android.content.Intent.ACTION_VIEW, anyPage)
        .addCategory(android.content.Intent.CATEGORY_BROWSABLE)
      intent.addFlags(android.content.Intent.FLAG_ACTIVITY_NEW_TASK)
    }
    super.startActivity(intent, options)
  }
}
`
    )
    return { modResults: { ...modResults, contents }, ...rest }
  })

/** Declares the links in the native projects. Changes nothing if the settings name no domains. */
function withWebLinks(config) {
  const build = readBuildSettings()
  const { pages, dynamicLinks } = linkHosts(build)
  const hosts = [...pages, ...dynamicLinks]
  if (hosts.length === 0) return config
  const patterns = pathsOf(build.market).map(pathPattern => ({ pathPattern }))
  const intentFilters = [
    ...(pages.length > 0 ? [filterFor(pages, patterns)] : []),
    ...(dynamicLinks.length > 0 ? [filterFor(dynamicLinks, [{ path: '/' }])] : [])
  ]
  return withPagesInBrowser({
    ...config,
    ios: { ...config.ios, associatedDomains: hosts.map(host => `applinks:${host}`) },
    android: { ...config.android, intentFilters }
  })
}

module.exports = { linkHosts, pathsOf, withWebLinks }

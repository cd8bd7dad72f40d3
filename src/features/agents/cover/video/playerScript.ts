/** Messages from the player's page to the app. */
export const PlayerMessage = { Playing: 'videoPlaying', Paused: 'videoPaused', Ended: 'videoEnded' } as const

/** Returns a script that lets the app control the page's video once it appears, and reports when it starts or stops. */
export const getJavaScriptToInject = (): string => `(function () {
  function follow() {
    var film = document.querySelector('video')
    if (!film) return setTimeout(follow, 250)
    function tell(event, message) {
      film.addEventListener(event, function () { window.ReactNativeWebView.postMessage(message) })
    }
    window.playVideo = function () { film.play() }
    window.pauseVideo = function () { film.pause() }
    tell('play', '${PlayerMessage.Playing}')
    tell('pause', '${PlayerMessage.Paused}')
    tell('ended', '${PlayerMessage.Ended}')
  }
  follow()
})()`

/** Calls a function of the page, if it exists. */
export const callInPage = (name: 'playVideo' | 'pauseVideo'): string => `window.${name} && window.${name}()`

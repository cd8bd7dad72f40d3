/** What the player's page tells the app. */
export const PlayerMessage = { Playing: 'videoPlaying', Paused: 'videoPaused', Ended: 'videoEnded' } as const

/** Lets the app start and stop the film of a player's page, and hear of both. The page draws its film when it likes. */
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

/** Calls a function of the page, if it has it. */
export const callInPage = (name: 'playVideo' | 'pauseVideo'): string => `window.${name} && window.${name}()`

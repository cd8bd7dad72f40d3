/** Messages from the player's page to the app. */
export const PlayerMessage = { Playing: 'videoPlaying', Paused: 'videoPaused', Ended: 'videoEnded' } as const

/** Returns a script that lets the app control the page's video once it appears, and reports when it starts or stops. */
export const getJavaScriptToInject = (): string => `(function () {
  function attach() {
    var video = document.querySelector('video')
    if (!video) return setTimeout(attach, 250)
    function report(event, message) {
      video.addEventListener(event, function () { window.ReactNativeWebView.postMessage(message) })
    }
    window.playVideo = function () { video.play() }
    window.pauseVideo = function () { video.pause() }
    report('play', '${PlayerMessage.Playing}')
    report('pause', '${PlayerMessage.Paused}')
    report('ended', '${PlayerMessage.Ended}')
  }
  attach()
})()`

/** Calls a function of the page, if it exists. */
export const callInPage = (name: 'playVideo' | 'pauseVideo'): string => `window.${name} && window.${name}()`

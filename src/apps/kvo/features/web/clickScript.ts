/** Sends the page's URL to the app after each click that has changed it, even if no page was loaded. */
export const clickScript = `(function () {
  var last = location.href
  function handleBodyClick() {
    requestAnimationFrame(function () {
      if (location.href !== last) window.ReactNativeWebView.postMessage(location.href)
      last = location.href
    })
  }
  document.body.addEventListener('click', handleBodyClick, true)
})();true`
